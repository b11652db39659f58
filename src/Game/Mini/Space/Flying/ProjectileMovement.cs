namespace MiniGames.Games.Quarn;

/// <summary>Flies straight on.</summary>
public sealed class ProjectileMovement : Component
{
    /// <summary>Its head points where it flies.</summary>
    [FromScene] private bool _turns = true;

    public Vector3 Velocity { get; private set; }

    public void SetVelocity(Vector3 direction, float speed)
    {
        Velocity = Calc.Normal(direction) * speed;
        Object.Angles = new Vector3(0, 0, _turns ? MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI + 90 : 0);
    }

    public void SetVelocityOpposite(float speed) => SetVelocity(-Velocity, speed);

    public void Stop() => Velocity = Vector3.Zero;

    protected override void OnFrame() => Object.Position += Velocity * Clock.Delta;
}
