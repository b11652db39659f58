using CoreUtils.Core;

namespace Zuraverov.Common.SubGames;

public sealed class EnterSubGameMode : ApplyAction
{
    [FromScene] public SubGameParameters parameters = new();
    [FromScene] public SubGameScenarioExecutor subGameScenarioExecutor;

    public override void Apply() => subGameScenarioExecutor.Run(parameters);
}
