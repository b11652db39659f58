namespace Quarn.Core;

/// <summary>Switches the animator beside it on and off with itself.</summary>
[Needs(typeof(Animator))]
public class AnimatorEnableTrigger : Component
{
    protected override void OnEnabled() => Object.Get<Animator>()!.Enabled = true;

    protected override void OnDisabled() => Object.Get<Animator>()?.Enabled = false;
}
