using CoreUtils.Core;

namespace Zuraverov.Common.SubGames;

public sealed class SubGameExitAction : ApplyAction
{
    [FromScene] public SubGameScenarioExecutor scenarioExecutor;

    public override void Apply() => scenarioExecutor.Exit();
}
