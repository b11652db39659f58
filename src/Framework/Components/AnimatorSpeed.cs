namespace Quarn.Core;

[Needs(typeof(Animator))]
public class AnimatorSpeed : Component
{
    [FromScene] private float _speed = 1;

    protected override void OnCreated() => Object.Get<Animator>()!.Speed = _speed;
}
