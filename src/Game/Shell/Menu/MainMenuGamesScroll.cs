using Quarn.Controls.Layout;

namespace GamesStartScene.Reward;

public sealed class MainMenuGamesScroll(LayoutScroll layoutScroll, MiniGamesTiles tiles) : IGamesScroll
{
    // Slow enough to see where the way leads; most of it comes after the cover has gone.
    private const float Seconds = 1.4f;

    public void ScrollTo(string gameId)
    {
        if (tiles.Find(gameId) is { } tile)
            layoutScroll.GlideTo(tile, Seconds);
    }
}
