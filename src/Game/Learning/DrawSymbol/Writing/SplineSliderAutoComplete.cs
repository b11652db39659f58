using QuarnGeometry;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>Draws the last bit of a stroke by itself when the child lets go close to its end.</summary>
public sealed class SplineSliderAutoComplete : Component
{
    private readonly QuarnSplineGeometry _splineGeometry = new();
    /// <summary>In units.</summary>
    [FromScene] private float _autoCompleteAbsoluteCondition = 1.5f;
    /// <summary>How often a second the missing bit could be drawn.</summary>
    [FromScene] private float _autocompleteSpeed = 4;
    [FromScene] private QuarnSpline _spline;
    [FromScene] private SplineSlider _slider;
    [FromScene] private SplineSliderThumb _thumb;
    private PolyLength<QuarnSplinePointInfo> _splineLength;
    private float _amount, _startAmount, _animatorAmount;
    private bool _completeActive;

    protected override void OnCreated()
    {
        _slider.OnUpdateAmount += amount => _amount = amount;
        _thumb.dragEnd += TryComplete;
        _thumb.resetDrag += TryComplete;
        _spline.CopyToWorld(_splineGeometry);
        _splineLength = _splineGeometry.Measure();
    }

    protected override void OnLateFrame()
    {
        if (!_completeActive)
            return;
        _animatorAmount = Math.Clamp(_animatorAmount + _autocompleteSpeed * Clock.Delta, 0, 1);
        _completeActive = _animatorAmount != 1;
        float amount = _startAmount + (1 - _startAmount) * _animatorAmount;
        _slider.UpdateAmount(amount);
        _thumb.SetPosition(_splineGeometry.GetPointInfo(amount).position, immediately: true);
        _thumb.ResetDrag();
    }

    private void TryComplete(Vector2 screenPosition)
    {
        if (_amount >= 1 || _splineLength.length * (1 - _amount) >= _autoCompleteAbsoluteCondition)
            return;
        _startAmount = _amount;
        _completeActive = true;
        _thumb.dragEnd -= TryComplete;
        _thumb.resetDrag -= TryComplete;
    }
}
