namespace Quarn.Core;

[Needs(typeof(Animator))]
public class RandomAnimatorSpeed : Component
{
    [FromScene] private RangeFloat _speed = new(0.75f, 1.25f);

    protected override void OnCreated() => Object.Get<Animator>()!.Speed = _speed.Random();
}
