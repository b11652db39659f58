namespace MiniGames.Games.FruitSlicer;

/// <summary>Flies in an arc and turns: what was thrown, and the halves that are left of it.</summary>
public sealed class ThrowableObject : Component
{
    /// <summary>Out of the picture for so long, it won't come back.</summary>
    [FromScene] private float _offscreenSeconds = 1;
    private float _timeNotVisible;
    private Action? _wentOffscreen;

    [FromScene] public float radius { get; private set; } = 1.7f;

    public Vector3 velocity { get; private set; }

    public float gravity { get; private set; }

    /// <summary>Degrees a second.</summary>
    public float spin { get; private set; }

    /// <param name="wentOffscreen">Called once, when it won't come back.</param>
    public void Launch(Action wentOffscreen)
    {
        (_wentOffscreen, _timeNotVisible) = (wentOffscreen, 0);
        Enabled = true;
        Object.Active = true;
    }

    public void Throw(Vector3 withVelocity, float withGravity, float withSpin) => (velocity, gravity, spin) = (withVelocity, withGravity, withSpin);

    protected override void OnFrame()
    {
        float seconds = Clock.Delta;
        Object.Position += velocity * seconds - Vector3.UnitY * (gravity * seconds * seconds / 2);
        velocity -= Vector3.UnitY * (gravity * seconds);
        Object.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, spin * seconds * MathF.PI / 180);

        _timeNotVisible = IsVisible() ? 0 : _timeNotVisible + seconds;
        if (_timeNotVisible <= _offscreenSeconds)
            return;
        Enabled = false;
        _wentOffscreen?.Invoke();
    }

    private bool IsVisible()
    {
        if (Camera.Main is not { } camera)
            return true;
        float high = camera.HalfHeight, reach = radius * Object.Scale.X;
        return MathF.Abs(Object.Position.Y) < high + reach && MathF.Abs(Object.Position.X) < high * camera.Aspect + reach;
    }
}
