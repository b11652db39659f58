namespace MiniGames.Core;

public delegate void ScenarioEvent(GameScenarioExecutor sender, ScenarioEventArgs e);

public sealed class ScenarioEventArgs(GameScenarioBase scenario)
{
    public GameScenarioBase scenario { get; } = scenario;
}
