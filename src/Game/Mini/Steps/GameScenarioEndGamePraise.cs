using MiniGames.Core;
using Velko.Asyncs;

namespace MiniGames.Praise;

public sealed class GameScenarioEndGamePraise : GameScenarioBase
{
    [FromScene] private float duration = 8;

    public override AsyncChain Execute() => Planner.Timeout(duration);
}
