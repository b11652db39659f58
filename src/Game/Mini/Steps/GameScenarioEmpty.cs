using Velko.Asyncs;

namespace MiniGames.Core;

/// <summary>A pause.</summary>
public sealed class GameScenarioEmpty : GameScenarioBase
{
    [FromScene] private float _seconds = 1;

    public override AsyncChain Execute() => Planner.Timeout(_seconds);
}
