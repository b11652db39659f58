namespace GamesStartScene.Reward;

public interface IGamesScroll
{
    /// <summary>Brings the place from which a game is started into view.</summary>
    void ScrollTo(string gameId);
}
