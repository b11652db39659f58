using Velko.Asyncs;

namespace Zuraverov.Common.SubGames;

/// <summary>A show to watch: the animator begins it, and ends it after a while or when the child leaves.</summary>
public sealed class SubGameScenarioRunAnimation : SubGameScenarioBase
{
    [FromScene] public Animator animator;

    /// <summary>Otherwise it goes on until the child leaves.</summary>
    [FromScene] public bool useTimeout;

    /// <summary>Seconds.</summary>
    [FromScene] public float timeout;
    [FromScene] public string enterTrigger, exitTrigger;

    public override void Terminate()
    {
        base.Terminate();
        Switch(enterTrigger, exitTrigger);
    }

    protected override AsyncChain OnExecute()
    {
        var show = Planner.Chain(Object).AddAction(Switch, exitTrigger, enterTrigger);
        return (useTimeout ? show.AddTimeout(timeout) : show.AddNever()).AddAction(Switch, enterTrigger, exitTrigger);
    }

    private void Switch(string from, string to)
    {
        animator.Reset(from);
        animator.Trigger(to);
    }
}
