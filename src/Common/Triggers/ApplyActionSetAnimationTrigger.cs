namespace CoreUtils.Core.Triggers;

public class ApplyActionSetAnimationTrigger : ApplyAction
{
    [FromScene] public AnimatorTriggersAdapter animatorTriggersAdapter;
    [FromScene] public string trigger = "";

    public override void Apply() => animatorTriggersAdapter.SetTrigger(trigger, null);
}
