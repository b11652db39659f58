using Quarn.Core.Asyncs;

namespace Quarn.Core;

/// <summary>Plays one animation once.</summary>
[Needs(typeof(Animator))]
public class TriggerAnimator : Component
{
    [FromScene] private string _trigger = "Run";
    [FromScene] private string _stateName = "Run";

    private Animator Animator => Object.Get<Animator>()!;

    public void Run() => Animator.Trigger(_trigger);

    /// <summary>Ends when the animation has been played through.</summary>
    public async Promise RunAsync()
    {
        Run();
        await Animator.WaitStateFinishAsync(_stateName, 0);
    }
}
