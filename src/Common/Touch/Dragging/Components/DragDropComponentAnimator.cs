using Utils.Core;

namespace Utils.Motions.Core.DragDrop.Components;

public class DragDropComponentAnimator : DragDropComponent, IDragDropComponentTriggersListener
{
    private AnimatorAdapter _animatorAdapter;

    [FromScene] public Animator animatorComponent;
    [FromScene] public bool debug;
    [FromScene] public bool ignoreEqualTriggers;
    [FromScene] public string defaultTrigger = "Default";

    public override void Init() => _animatorAdapter = new AnimatorAdapter(animatorComponent);

    public void SetTrigger(string triggerName)
    {
        if (debug)
            Log.Info("PlanTrigger " + triggerName, this);
        if (triggerName.Length == 0)
            return;
        _animatorAdapter.debug = debug;
        _animatorAdapter.PlanTrigger(triggerName, ignoreEqualTriggers);
    }

    public void ResetTrigger(string trigger) => _animatorAdapter.ResetTrigger(trigger);

    public string GetDefaultTrigger() => defaultTrigger;
}
