using Quarn.Core;
using QuarnGeometry;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>
/// A stroke that the child draws by dragging a knob along it. Only what lies near the knob on the stroke counts: where a letter crosses itself,
/// the knob doesn't jump over.
/// </summary>
public sealed class SplineSlider : Component
{
    private const float Eps = 0.001f;

    private readonly QuarnSplineGeometry _splineGeometry = new();
    [FromScene] private QuarnSpline _spline;
    [FromScene] private SplineMeshAmountBase _fill;
    [FromScene] private SplinePathDrawer? _pathDrawer;
    [FromScene] private SplineSliderThumb _thumb;
    // Shares of the stroke.
    [FromScene] private float _forwardRange = 0.05f;
    [FromScene] private float _backwardRange = 0.05f;
    /// <summary>A finger farther from the stroke than this has lost it.</summary>
    [FromScene] private float _widthRange = 0.75f;
    /// <summary>So much nearer, in units, a finger must be to a place farther back before the knob follows it there.</summary>
    [FromScene] private float _backMargin = 0.2f;
    [FromScene] private float _startAmount;
    private Camera _camera;
    private float _stepLength;
    private Vector3 _finger;

    /// <summary>How far the stroke is drawn now, from 0 to 1.</summary>
    public event Action<float>? OnUpdateAmount;

    public SceneObject ThumbTransform => _thumb.Object;

    public QuarnSpline GetSpline() => _spline;

    public void UpdateAmount(float amount)
    {
        _fill.StartAmount = _startAmount;
        _fill.FinishAmount = amount;
        if (_pathDrawer != null)
            _pathDrawer.SetStartAmount(amount);
        OnUpdateAmount?.Invoke(amount);
    }

    /// <param name="limit">A position far from the stroke ends the drag.</param>
    public void ApplyThumbProjection(Vector3 worldPosition, bool limit)
    {
        float amount = _fill.FinishAmount;
        bool isFound = Find(worldPosition, amount, amount + _forwardRange, out var nearest);
        // In a sharp corner a finger that has turned is as near to where it came from. There the knob doesn't go back.
        if (isFound && AmountOf(nearest) < amount + Eps
            && Find(worldPosition, MathF.Max(amount - _backwardRange, 0), amount, out var behind) && behind.distance < nearest.distance - _backMargin)
            nearest = behind;
        if (!isFound || (limit && nearest.distance > _widthRange))
        {
            _thumb.ResetDrag();
            return;
        }
        _thumb.SetPosition(nearest.projection, immediately: false);
        UpdateAmount(Math.Clamp(AmountOf(nearest), 0, 1));
    }

    private bool Find(Vector3 position, float from, float to, out BezierCurvesProjection nearest) =>
        _splineGeometry.Projection(position, new RangeFloat(from, to), out nearest);

    private float AmountOf(in BezierCurvesProjection place) => _splineGeometry.GetLocationU(new SplineLocation(place.index, place.u));

    // A quick finger has gone far since it was seen last. The knob takes the same way, or it would lose it.
    private void ThumbOnDrag(Vector2 screenPosition)
    {
        Vector3 start = _finger, finger = DrawingPlane.Raycast(_camera, screenPosition);
        _finger = finger;
        int steps = (int)(Vector3.Distance(start, finger) / _stepLength) + 1;
        for (int i = 1; i <= steps && _thumb.IsDragged; i++)
            ApplyThumbProjection(Vector3.Lerp(start, finger, (float)i / steps), limit: true);
    }

    protected override void OnCreated()
    {
        _spline.CopyToWorld(_splineGeometry);
        _camera = Camera.Main!;
        if (_pathDrawer == null)
            _pathDrawer = Object.Get<SplinePathDrawer>();
        _stepLength = _splineGeometry.Measure().length * _forwardRange / 2;
        _thumb.dragBegin += position => _finger = DrawingPlane.Raycast(_camera, position);
        _thumb.drag += ThumbOnDrag;
        if (Object.Get<SplineSliderOneClick>() is { } oneClick)
            oneClick.OnClick += () => UpdateAmount(1);
    }

    protected override void OnStarted()
    {
        _thumb.SetPosition(_splineGeometry.GetPointInfo(_startAmount).position, immediately: true);
        UpdateAmount(_startAmount);
    }
}
