using CoreUtils.Core;
using Utils.Motions.Core;

namespace Zuraverov.Common.SubGames;

public sealed class EnterSubGameMode : ApplyAction
{
    [FromScene] public SubGameParameters parameters = new();
    [FromScene] public SubGameScenarioExecutor subGameScenarioExecutor;

    /// <summary>Without these, which may still be won, there is nothing to play with.</summary>
    [FromScene] public MotionEntry[] needs = [];

    public override void Apply()
    {
        if (Array.TrueForAll(needs, thing => thing.isMotionAllowed))
            subGameScenarioExecutor.Run(parameters);
    }
}
