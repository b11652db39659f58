using QuarnGeometry;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>While it is switched on, the knob shakes across the stroke: "not that way".</summary>
[Needs(typeof(DragPoint))]
public sealed class DragPointNormal : Component
{
    private readonly QuarnSplineGeometry _splineGeometry = new();
    [FromScene] private QuarnSpline _spline;
    [FromScene] private SceneObject _view;
    [FromScene] private float _power = 0.1f;
    [FromScene] private float _seconds = 1;
    private float _mistake;
    private Tween? _tween;

    protected override void OnCreated()
    {
        _spline.CopyToWorld(_splineGeometry);
        Object.Get<DragPoint>()!.OnIncorrectAmount += amount => _mistake = amount;
    }

    protected override void OnEnabled()
    {
        var tangent = Calc.Normal(_splineGeometry.GetPointInfo(_mistake).tangent);
        _tween = Tween.Punch(_view, Pose.Position, new Vector3(-tangent.Y, tangent.X, 0) * _power, _seconds);
    }

    protected override void OnDisabled()
    {
        _tween?.Kill();
        _view.LocalPosition = Vector3.Zero;
    }
}
