using QuarnGeometry;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>Whoever lets go near the end has the rest drawn for him. The animation says how fast.</summary>
[Needs(typeof(DragPoint), typeof(DragPointEvents))]
public sealed class DragPointAutoComplete : Component
{
    private readonly QuarnSplineGeometry _splineGeometry = new();
    /// <summary>The least share of the stroke that the child draws itself.</summary>
    [FromScene] private float _autoCompleteCondition = 0.8f;
    [FromScene] private QuarnSpline _spline;
    [FromScene] private DragPointAnimator _animator;
    // From 0 to 1; its animation moves it.
    [FromScene] private float _animatorAmount;
    private DragPoint _dragPoint;
    private float _amount;
    private float? _startAmount;

    protected override void OnCreated()
    {
        _dragPoint = Object.Get<DragPoint>()!;
        _dragPoint.OnUpdateAmount += amount => _amount = amount;
        Object.Get<DragPointEvents>()!.dragEnd += TryComplete;
        _spline.CopyToWorld(_splineGeometry);
    }

    protected override void OnLateFrame()
    {
        if (_startAmount is not { } start || _amount >= 1)
            return;
        float amount = start + _animatorAmount * (1 - start);
        _dragPoint.UpdateAmount(amount);
        Object.Position = _splineGeometry.GetPointInfo(amount).position;
    }

    private void TryComplete(Vector2 screenPosition)
    {
        if (_amount >= 1 || _amount < _autoCompleteCondition)
            return;
        _startAmount ??= _amount;
        _animator.AutoComplete();
    }
}
