using Velko.Asyncs;

namespace MiniGames.Core;

public sealed class GameScenarioRunSalute : GameScenarioBase
{
    [FromScene] private SaluteStarter saluteStarter;

    public override AsyncChain Execute() => saluteStarter.SaluteStartAsync();
}
