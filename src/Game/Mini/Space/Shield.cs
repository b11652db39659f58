using QuarnGeometry;
using Utils.Motions;
using Utils.PointersEvents;

namespace MiniGames.Games.SpaceShield;

/// <summary>Glides along its track to where the finger is, wherever the child touches the picture.</summary>
public sealed class Shield : MotionsListener, IPointerEventsListener
{
    [FromScene] private QuarnSpline _track;
    [FromScene] private Camera _camera;
    [FromScene] private Animator _animator;
    [FromScene] private float _lerpK = 10;

    /// <summary>Half of what stops things, across and along their way.</summary>
    [FromScene] private Vector2 _reach = new(2.9f, 0.8f);

    /// <summary>How far its middle stays from the sides of the picture.</summary>
    [FromScene] private float _boundsOffset = 3.4f;
    private BezierCurvesFilter _splineFilter;
    private float? _goal;

    public bool IsFollowing { get; set; } = true;

    public override IPointerEventsListener CreateListener() => this;

    public void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        float most = _camera.HalfHeight * _camera.Aspect - _boundsOffset;
        _goal = Math.Clamp(_camera.ToWorld(new Vector3(e.cursor, 0)).X, -most, most);
        if (e.type == PointerEventType.Start)
            _animator.Trigger("Touch");
    }

    public void UpdateItem(float dt, PointerEventsFilter filter)
    {
    }

    /// <summary>The nearest point of the track, where shots are aimed at.</summary>
    public Vector3 OnTrack(Vector3 position) => _splineFilter.Projection(position, out var nearest) ? nearest.projection : position;

    public bool Touches(Vector3 position, float radius)
    {
        var local = Vector3.Abs(Vector3.Transform(position, Object.ToLocal));
        return local.X < _reach.X + radius / 2 && local.Y < _reach.Y + radius;
    }

    public void Bounce() => _animator.Trigger("Bounce");

    protected override void OnCreated() => _splineFilter = new BezierCurvesFilter([_track]);

    protected override void OnFrame()
    {
        if (!IsFollowing || _goal is not { } goal || MathF.Abs(goal - Object.Position.X) < 0.005f)
            return;
        var place = Object.Position;
        place.X += (goal - place.X) * MathF.Min(1, _lerpK * Clock.Delta);
        if (!_splineFilter.Projection(place, out var nearest))
            return;
        Object.Position = nearest.projection with { Z = place.Z };
        var tangent = nearest.Tangent();
        Object.Angles = new Vector3(0, 0, MathF.Atan2(tangent.Y, tangent.X) * 180 / MathF.PI);
    }
}
