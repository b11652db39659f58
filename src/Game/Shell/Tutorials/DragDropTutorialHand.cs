using Quarn.Core;

namespace MetaGame.Tutorials;

/// <summary>Drags from one thing to another, at about the same pace on every distance.</summary>
public sealed class DragDropTutorialHand : TutorialHand, IFactoryInit<DragDropTutorialHandArgs>
{
    // How far the drag is, 0 to 1; its animation moves it.
    [FromScene] private float _dragAmount;
    [FromScene] private float _originDistance = 5;
    [FromScene] private RangeFloat _speedRange = new(0.1f, 10);
    [FromScene] private Animator _animator;
    // Both places stay bright while the rest is dimmed.
    [FromScene] private VeilSpot _startLight, _finishLight;
    private SceneObject? _dragStart, _dragFinish;
    private bool _updateSpeed;

    public void Init(DragDropTutorialHandArgs args)
    {
        (_dragStart, _dragFinish) = (args.DragStart, args.DragFinish);
        _startLight.Fit(args.DragStart);
        _finishLight.Fit(args.DragFinish);
        Show();
        Follow();
    }

    public override void Stop()
    {
        (_dragStart, _dragFinish) = (null, null);
        base.Stop();
    }

    /// <summary>The moving part of the animation begins.</summary>
    public void EnableSpeed() => _updateSpeed = true;

    public void DisableSpeed() => _updateSpeed = false;

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        _animator.Speed = 1;
        if (_dragStart == null || _dragFinish == null)
            return;
        Vector3 start = PlaceOf(_dragStart), finish = PlaceOf(_dragFinish);
        Object.Position = Vector3.Lerp(start, finish, Math.Clamp(_dragAmount, 0, 1));
        _startLight.Object.Position = start;
        _finishLight.Object.Position = finish;
        if (_updateSpeed)
            _animator.Speed = Speed(Vector3.Distance(start, finish));
    }

    private float Speed(float distance) => distance < 0.001f ? _speedRange.min : _speedRange.Clamp(_originDistance / distance);
}
