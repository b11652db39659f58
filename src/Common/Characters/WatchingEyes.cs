/// <summary>Eyes that look after a finger.</summary>
public sealed class WatchingEyes : Component
{
    [FromScene] private SceneObject _pupils;
    [FromScene] private float _reach = 0.12f;
    [FromScene] private float _speed = 10;

    protected override void OnFrame()
    {
        var look = Vector3.Zero;
        if (Pointers.Down is [var pointer, ..] && Camera.Main is { } eye)
            look = Calc.Normal(eye.ToWorld(new Vector3(pointer.Position, 0)) with { Z = 0 } - Object.Position) * _reach;
        _pupils.LocalPosition = Vector3.Lerp(_pupils.LocalPosition, look, Math.Min(1, _speed * Clock.Delta));
    }
}
