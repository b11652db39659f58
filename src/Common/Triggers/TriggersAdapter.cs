using CoreUtils.Core.Triggers;
using Velko.Asyncs;

namespace Utils.Core;

/// <summary>Like AnimatorAdapter, through the filters and mixes of an AnimatorTriggersAdapter.</summary>
public class TriggersAdapter(AnimatorTriggersAdapter animatorComponent)
{
    private readonly List<string> _triggersFrameHistory = [];
    private string? _trigger;
    private string? _triggerLast;

    public static TriggersAdapter FromAnimator(AnimatorTriggersAdapter adapter) =>
        adapter.useInternalAdapter ? adapter.internalAdapter ??= new TriggersAdapter(adapter) : new TriggersAdapter(adapter);

    public static bool TriggersEqual(string[]? a, string[]? b) => a == null || b == null ? a == b : a.SequenceEqual(b);

    /// <inheritdoc cref="AnimatorAdapter.PlanTrigger"/>
    public void PlanTriggers(string trigger, bool ignoreEqualTriggers)
    {
        _trigger = trigger;
        if (!_triggersFrameHistory.Contains(trigger))
            _triggersFrameHistory.Add(trigger);
        Planner.Chain().AddAction(ApplyTrigger, ignoreEqualTriggers);
    }

    public void ApplyTrigger(bool ignoreEqualTriggers)
    {
        if (_trigger == null)
            return;
        if (_trigger != _triggerLast || !ignoreEqualTriggers)
            animatorComponent.SetTrigger(_trigger, _triggersFrameHistory);
        _triggersFrameHistory.Clear();
        _triggerLast = _trigger;
        _trigger = null;
    }

    public void ResetTriggers(string[] triggers)
    {
        foreach (string trigger in triggers)
            animatorComponent.ResetTrigger(trigger);
    }

    public void ResetLast() => _triggerLast = null;
}
