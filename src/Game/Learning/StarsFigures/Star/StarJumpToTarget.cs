using Quarn.Core.Asyncs;

namespace RodIroze.Games.StarsFigures.Star;

public sealed class StarJumpToTarget : Component
{
    public Promise JumpToTarget(SceneObject target, float jumpPower, float duration)
    {
        Tween.Turn(Object, target.Angles, duration).Forget();
        return Tween.Jump(Object, target.Position, jumpPower, duration).ToPromise();
    }
}
