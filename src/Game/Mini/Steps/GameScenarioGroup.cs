using Velko.Asyncs;

namespace MiniGames.Core;

/// <summary>Several steps one after the other that count as one. Their own objects are switched by nobody.</summary>
public sealed class GameScenarioGroup : GameScenarioBase
{
    [FromScene] private GameScenarioBase[] scenarios = [];

    public override AsyncChain Execute()
    {
        var all = Planner.Chain();
        foreach (var scenario in scenarios)
            all.AddFunc(ExecuteScenario, scenario);
        return all;
    }

    private AsyncState ExecuteScenario(GameScenarioBase scenario)
    {
        scenario.parameters = parameters;
        return scenario.DoExecute();
    }
}
