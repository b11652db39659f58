namespace MiniGames.Games.Quarn;

/// <summary>A cup hops from place to place, and back a little when it throws.</summary>
public sealed class EnemyMovement : Component
{
    [FromScene] private float _jumpSeconds = 1.6f;
    [FromScene] private float _jumpHeight = 1;
    [FromScene] private float _rebound = 0.35f;
    [FromScene] private float _reboundSeconds = 0.6f;
    [FromScene] private float _fallSeconds = 1.1f;

    public Tween DoJumpTo(EnemySpot spot) => Tween.Jump(Object, spot.Position, _jumpHeight, _jumpSeconds).By(Ease.OutCubic);

    public Tween DoJumpBackTo(Vector3 position) => Tween.Jump(Object, position, _jumpHeight, _jumpSeconds).By(Ease.InCubic);

    public Tween DoAttackRebound() => Tween.Punch(Object, Pose.Position, Object.Up * _rebound, _reboundSeconds, 2);

    /// <summary>It tips over and tumbles off.</summary>
    public Tween DoFall()
    {
        var ground = new Vector3(Object.Position.X + MathF.CopySign(4, Object.Position.X), -12, Object.Position.Z);
        return Tween.Line()
            .With(Tween.Jump(Object, ground, 3, _fallSeconds))
            .With(Tween.Turn(Object, new Vector3(0, 0, 540), _fallSeconds, shortest: false));
    }
}
