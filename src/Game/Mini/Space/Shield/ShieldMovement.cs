using Quarn.Core.Asyncs;
using QuarnGeometry;

namespace MiniGames.Games.Quarn;

/// <summary>Glides along its track to where the finger is.</summary>
public sealed class ShieldMovement : Component
{
    private const float Near = 0.005f;

    [FromScene] private Camera _camera;
    [FromScene] private Animator _animator;
    [FromScene] private float _lerpK = 10;

    /// <summary>How far its middle stays from the sides of the picture.</summary>
    [FromScene] private float _boundsOffset = 3.4f;
    [FromScene] private float _soundSeconds = 0.5f;
    [Inject] private QuarnGameController _gameController;
    [Inject] private QuarnSoundController _soundController;
    private BezierCurvesFilter _splineFilter;
    private float? _goal;

    public bool IsFollowing { get; set; } = true;

    public bool HasMoved => _goal != null;

    /// <param name="isPress">The finger has just come down.</param>
    public void MoveTo(Vector3 point, bool isPress)
    {
        float most = _camera.HalfHeight * _camera.Aspect - _boundsOffset;
        _goal = Math.Clamp(point.X, -most, most);
        if (!isPress)
            return;
        _animator.Trigger("Touch");
        _soundController.Play(AudioName.ShieldMovement);
    }

    public void OnBeginDrag() => Object.Promise(PlaySlidingAsync);

    public void OnEndDrag() => Object.CancelPromise(PlaySlidingAsync);

    protected override void OnCreated() => _splineFilter = new BezierCurvesFilter([_gameController.ShieldSpline]);

    protected override void OnFrame()
    {
        if (!IsFollowing || _goal is not { } goal || MathF.Abs(goal - Object.Position.X) < Near)
            return;
        var place = Object.Position;
        place.X += (goal - place.X) * MathF.Min(1, _lerpK * Clock.Delta);
        if (!_splineFilter.Projection(place, out var nearest))
            return;
        Object.Position = nearest.projection with { Z = place.Z };
        var tangent = nearest.Tangent();
        Object.Angles = new Vector3(0, 0, MathF.Atan2(tangent.Y, tangent.X) * 180 / MathF.PI);
    }

    private async Promise PlaySlidingAsync()
    {
        while (true)
        {
            await Timeline.Delay(_soundSeconds);
            if (_goal is { } goal && MathF.Abs(goal - Object.Position.X) > Near)
                _soundController.Play(AudioName.ShieldMovement);
        }
    }
}
