using CoreUtils.Core.Triggers;
using Utils.Core;

namespace CoreUtils.Core;

public class ApplyListenerTriggers : ApplyAction
{
    [FromScene] public AnimatorTriggersAdapter triggersAdapter;
    [FromScene] public string trigger = "";
    [FromScene] public bool ignoreEqualTriggers;
    private TriggersAdapter _animatorAdapter;

    public override void Apply() => _animatorAdapter.PlanTriggers(trigger, ignoreEqualTriggers);

    protected override void OnCreated() => _animatorAdapter = TriggersAdapter.FromAnimator(triggersAdapter);
}
