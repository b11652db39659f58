using Utils.Core;

namespace CoreUtils.Core.Triggers;

/// <summary>The one door to an animator's triggers: filters may refuse one, and of those in the list only the last counts.</summary>
public class AnimatorTriggersAdapter : Component
{
    [FromScene] public Animator animator;
    [FromScene] public TriggersFilter[] filters = [];
    [FromScene] public string[] allTriggers = [];

    /// <summary>Everybody plans through the same adapter.</summary>
    [FromScene] public bool useInternalAdapter;
    [FromScene] public AnimatorTriggerMix[] mixes = [];
    public TriggersAdapter? internalAdapter;

    /// <param name="frameTriggers">All that were planned in this frame.</param>
    public void SetTrigger(string trigger, List<string>? frameTriggers)
    {
        if (filters.Any(filter => filter.active && !filter.CheckTrigger(trigger)))
            return;
        trigger = FindMix(frameTriggers)?.replaceTrigger ?? trigger;
        foreach (string other in allTriggers)
            if (other != trigger)
                animator.Reset(other);
        animator.Trigger(trigger);
    }

    public void ResetTrigger(string trigger) => animator.Reset(trigger);

    public AnimatorTriggerMix? FindMix(List<string>? frameTriggers) => mixes.FirstOrDefault(mix => mix.Compare(frameTriggers));
}
