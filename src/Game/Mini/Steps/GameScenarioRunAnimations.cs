using Velko.Asyncs;

namespace MiniGames.Core;

/// <summary>Plays an animation, whose end must call <see cref="ReportAnimationFinish"/>.</summary>
public sealed class GameScenarioRunAnimations : GameScenarioBase
{
    [FromScene] private Animator animator;
    [FromScene] private string runTrigger = "Run";
    [FromScene] private AudioSwitcher audioSwitcher = new();
    private bool _complete;

    public void ReportAnimationFinish() => _complete = true;

    public override AsyncChain Execute()
    {
        _complete = false;
        animator.Trigger(runTrigger);
        audioSwitcher.Switch();
        return Planner.Chain().AddAwait(info => info.IsComplete = _complete);
    }
}
