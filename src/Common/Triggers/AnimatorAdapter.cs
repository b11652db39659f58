using Velko.Asyncs;

namespace Utils.Core;

/// <summary>Sets triggers with the next step of the planner: of several planned ones only the last.</summary>
public class AnimatorAdapter(Animator animatorComponent)
{
    private string? _trigger;
    private string? _triggerLast;

    public bool debug;

    /// <param name="ignoreEqualTriggers">The trigger set last isn't set once more.</param>
    public void PlanTrigger(string triggerName, bool ignoreEqualTriggers)
    {
        _trigger = triggerName;
        Planner.Chain().AddAction(ApplyTrigger, ignoreEqualTriggers);
    }

    public void ApplyTrigger(bool ignoreEqualTriggers)
    {
        if (_trigger == null)
            return;
        if (_trigger != _triggerLast || !ignoreEqualTriggers)
        {
            if (debug)
                Log.Info($"SetTrigger {_trigger}");
            if (_trigger.Length > 0)
                animatorComponent.Trigger(_trigger);
        }
        _triggerLast = _trigger;
        _trigger = null;
    }

    public void ResetTrigger(string triggerName) => animatorComponent.Reset(triggerName);

    public void ResetLast() => _triggerLast = null;
}
