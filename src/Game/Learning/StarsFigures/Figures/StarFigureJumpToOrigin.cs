using Quarn.Core.Asyncs;

namespace RodIroze.Games.StarsFigures.Figures;

public sealed class StarFigureJumpToOrigin : Component
{
    public Promise JumpToOrigin(StarPosition position, SceneObject origin, float jumpPower, float duration)
    {
        (Object.Rotation, Object.Position) = (position.Rotation, position.Position);
        Tween.Turn(Object, origin.Angles, duration).Forget();
        return Tween.Jump(Object, origin.Position, jumpPower, duration).ToPromise();
    }
}
