using Utils.Core;

namespace Zuraverov.Common.Characters;

/// <summary>An animator's trigger as a file of its own: the file's name is that of the trigger.</summary>
public sealed class TriggerName : Asset;

/// <summary>Lets a friend show what it feels. Of several feelings in one frame only the last counts.</summary>
public sealed class CharacterAnimationAdapter : Component
{
    private AnimatorAdapter _adapter;

    [FromScene] public Animator animatorComponent;
    [FromScene] public TriggerName defaultTrigger;

    public void PlanTrigger(string name) => _adapter.PlanTrigger(name, ignoreEqualTriggers: false);

    public void SetTrigger(TriggerName triggerName) => PlanTrigger(triggerName.AssetName);

    public void SetDefaultTrigger() => SetTrigger(defaultTrigger);

    protected override void OnCreated() => _adapter = new AnimatorAdapter(animatorComponent);
}
