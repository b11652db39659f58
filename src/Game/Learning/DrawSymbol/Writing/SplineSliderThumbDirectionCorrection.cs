using QuarnGeometry;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>Turns the knob to where the stroke goes on.</summary>
public sealed class SplineSliderThumbDirectionCorrection : Component
{
    private readonly QuarnSplineGeometry _splineGeometry = new();
    [FromScene] private QuarnSpline _spline;
    [FromScene] private SplineSlider _slider;
    [FromScene] private float _nextAmountStep = 0.1f;
    [FromScene] private bool _alignRotation = true;

    protected override void OnCreated()
    {
        _spline.CopyToWorld(_splineGeometry);
        _slider.OnUpdateAmount += LookAt;
        LookAt(0);
    }

    private void LookAt(float amount)
    {
        if (!_alignRotation)
        {
            Object.Up = Vector3.UnitY;
            return;
        }
        if (amount >= 1)
        {
            Enabled = false;
            return;
        }
        var here = _splineGeometry.GetPointInfo(amount);
        var aim = here.tangent.LengthSquared() < 1e-10f ? _splineGeometry.GetPointInfo(amount + _nextAmountStep).position : here.position + here.tangent;
        Object.Up = Calc.Normal(aim - Object.Position);
    }
}
