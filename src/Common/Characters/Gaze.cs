/// <summary>Eyes that follow the child's finger, and with it whatever is dragged.</summary>
public sealed class Gaze : Component
{
    /// <summary>How far the eyes can turn.</summary>
    [FromScene] private Vector2 _reach = new(0.15f, 0.1f);
    /// <summary>What is nearer than this is looked at less from the side.</summary>
    [FromScene] private float _nearDistance = 3;
    [FromScene] private float _speed = 12;
    private Vector3 _straight;
    private Vector2 _look;

    protected override void OnCreated() => _straight = Object.LocalPosition;

    protected override void OnLateFrame()
    {
        var wanted = Pointers.Place is { } finger ? Toward(finger) : Vector2.Zero;
        if (Vector2.DistanceSquared(wanted, _look) < 1e-6f)
            return;
        _look = Vector2.Lerp(_look, wanted, 1 - MathF.Exp(-_speed * Clock.RealDelta));
        Object.LocalPosition = _straight + new Vector3(_look, 0);
    }

    private Vector2 Toward(Vector2 finger)
    {
        var camera = Camera.Showing(Object.Position);
        if (camera == null)
            return Vector2.Zero;
        float depth = camera.ToScreen(Object.Position).Z;
        var place = Vector3.Transform(camera.ToWorld(new Vector3(finger, depth)), Object.Parent!.ToLocal) - _straight;
        var way = new Vector2(place.X, place.Y);
        return way / MathF.Max(way.Length(), _nearDistance) * _reach;
    }
}
