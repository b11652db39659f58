using CoreUtils.Core;
using Velko.Asyncs;

namespace MiniGames.Core;

/// <summary>Lets something in the scene end a step that waits for it.</summary>
public sealed class ApplyActionCompleteScenario : ApplyAction
{
    private bool _isComplete;

    public override void Apply() => _isComplete = true;

    public AsyncChain WaitComplete()
    {
        _isComplete = false;
        return Planner.Chain().AddAwait(info => info.IsComplete = _isComplete);
    }
}
