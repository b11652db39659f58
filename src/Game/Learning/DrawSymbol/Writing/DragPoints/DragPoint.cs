using Quarn.Core;
using QuarnGeometry;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>A knob that is dragged along a stroke and only goes forward. A small step back counts as none, a larger one is a mistake.</summary>
[Needs(typeof(DragPointEvents))]
public sealed class DragPoint : Component
{
    private readonly QuarnSplineGeometry _splineGeometry = new();
    [FromScene] private DragPointAnimator _animator;
    [FromScene] private float _amount;
    [FromScene] private QuarnSpline _spline;
    // Shares of the stroke.
    [FromScene] private float _forwardRange = 0.05f;
    [FromScene] private float _backwardRange = 0.05f;
    /// <summary>A finger farther from the stroke than this is on the wrong way.</summary>
    [FromScene] private float _widthRange = 0.75f;
    [FromScene] private float _backThreshold = 0.15f;
    /// <summary>The knob goes on also on the wrong way, and only shows it.</summary>
    [FromScene] private bool _softError;
    private DragPointEvents _dragPoint;
    private Camera _camera;

    public event Action<float>? OnUpdateAmount;

    /// <summary>With the place on the stroke at which the finger was wrong.</summary>
    public event Action<float>? OnIncorrectAmount;

    public void UpdateAmount(float amount)
    {
        _amount = amount;
        OnUpdateAmount?.Invoke(amount);
    }

    /// <param name="limit">A position far from the stroke is a mistake.</param>
    public void ApplyThumbProjection(Vector3 worldPosition, bool limit)
    {
        if (_amount >= 1)
            return;
        if (!_splineGeometry.Projection(worldPosition, new RangeFloat(_amount - _backwardRange, _amount + _forwardRange), out var nearest))
        {
            _dragPoint.ResetDrag();
            return;
        }

        float amount = Math.Clamp(_splineGeometry.GetLocationU(new SplineLocation(nearest.index, nearest.u)), 0, 1);
        bool isFar = nearest.distance > _widthRange;
        if (!_softError && ((limit && isFar) || _amount - amount > _backThreshold))
        {
            OnIncorrectAmount?.Invoke(amount);
            _dragPoint.ResetDrag();
            _animator.InCorrect();
            return;
        }
        if (amount < _amount)
            return;

        if (_softError && isFar)
            _animator.InCorrect();
        else
            _animator.Correct();
        Object.Position = nearest.projection;
        UpdateAmount(amount);
    }

    protected override void OnCreated()
    {
        _dragPoint = Object.Get<DragPointEvents>()!;
        _spline.CopyToWorld(_splineGeometry);
        _camera = Camera.Main!;
        _dragPoint.drag += ThumbOnDrag;
        Object.Position = _splineGeometry.points[0].position;
        if (Object.Get<DragPointOneClickEvent>() is { } oneClick)
            oneClick.OnClick += () => UpdateAmount(1);
    }

    protected override void OnStarted() => _animator.Correct();

    private void ThumbOnDrag(Vector2 screenPosition) => ApplyThumbProjection(DrawingPlane.Raycast(_camera, screenPosition), limit: true);
}
