using Utils.Core;

namespace CoreUtils.Core;

public class ApplyListenerAnimatorTrigger : ApplyAction
{
    [FromScene] public Animator animatorComponent;
    [FromScene] public string triggerName = "";
    [FromScene] public bool ignoreEqualTriggers;
    private AnimatorAdapter _animatorAdapter;

    public override void Apply() => _animatorAdapter.PlanTrigger(triggerName, ignoreEqualTriggers);

    protected override void OnCreated() => _animatorAdapter = new AnimatorAdapter(animatorComponent);
}
