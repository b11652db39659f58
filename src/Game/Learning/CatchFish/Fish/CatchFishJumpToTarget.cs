using Quarn.Core.Asyncs;

namespace RodIroze.Games.CatchFish;

public sealed class CatchFishJumpToTarget : Component
{
    public Promise JumpToTarget(SceneObject target, float jumpPower, float duration) =>
        Tween.Jump(Object, target.Position, jumpPower, duration).ToPromise();
}
