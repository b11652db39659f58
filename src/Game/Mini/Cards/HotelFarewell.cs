using MiniGames.Core;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace MiniGames.Games.MyMiniGame;

/// <summary>All windows open, and everybody who lives here waves good-bye.</summary>
public sealed class HotelFarewell : GameScenarioBase
{
    [FromScene] private MyMiniGameCardPool _pool;
    [FromScene] private MyMiniGameCardsLayout _windows;
    [FromScene] private List<Sprite> _neighbours = [];
    [FromScene] private float _seconds = 0.1f;

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(WaveAsync);

    private async Promise WaveAsync()
    {
        var cards = _neighbours.Select(_pool.SpawnCard).ToList();
        _windows.Layout(cards);
        foreach (var card in cards)
        {
            await card.Show();
            card.SetFaced(true);
        }
        await Timeline.Delay(_seconds);
    }
}
