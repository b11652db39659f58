using Quarn.Core;
using Velko.Asyncs;

namespace MiniGames.Core;

/// <summary>Lets fireworks off, one shortly after the other.</summary>
public sealed class SaluteStarter : Component
{
    [FromScene] private Animator[] animators = [];
    [FromScene] private RangeFloat salutesTimeout = new(0.1f, 0.2f);
    [FromScene] private string runTrigger = "Run";
    [FromScene] private string stopTrigger = "Stop";
    [FromScene] private bool startOnAwake;

    public void SaluteStart() => SaluteStartAsync();

    public AsyncChain SaluteStartAsync()
    {
        var all = Planner.Chain(Object);
        foreach (var animator in animators)
            all.AddFunc(RunSalute, animator);
        return all;
    }

    public void SaluteStop()
    {
        foreach (var animator in animators)
            animator.Trigger(stopTrigger);
    }

    protected override void OnCreated()
    {
        if (startOnAwake)
            SaluteStart();
    }

    private AsyncState RunSalute(Animator animator)
    {
        animator.Trigger(runTrigger);
        return Planner.Timeout(salutesTimeout.Random());
    }
}
