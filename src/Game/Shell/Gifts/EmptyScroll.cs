namespace GamesStartScene.Reward;

/// <summary>For menus that are seen as a whole.</summary>
public sealed class EmptyScroll : IGamesScroll
{
    public void ScrollTo(string gameId) { }
}
