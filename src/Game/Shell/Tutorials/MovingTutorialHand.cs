using Quarn.Core;

namespace MetaGame.Tutorials;

/// <summary>A hand that drags something along, at about the same pace on every distance.</summary>
public abstract class MovingTutorialHand : TutorialHand
{
    // How far it has come, 0 to 1; its animation moves it.
    [FromScene] private float _dragAmount;
    [FromScene] private float _originDistance = 5;
    [FromScene] private RangeFloat _speedRange = new(0.1f, 10);
    [FromScene] private Animator _animator;
    private bool _updateSpeed;

    protected float DragAmount => Math.Clamp(_dragAmount, 0, 1);

    /// <summary>The moving part of the animation begins.</summary>
    public void EnableSpeed() => _updateSpeed = true;

    public void DisableSpeed() => _updateSpeed = false;

    protected override void OnLateFrame()
    {
        float? distance = Follow();
        _animator.Speed = !_updateSpeed || distance is not { } way ? 1 : way < 0.001f ? _speedRange.min : _speedRange.Clamp(_originDistance / way);
    }

    /// <summary>Goes where it has to be now. Tells how long its whole way is, or none when there is no way.</summary>
    protected abstract float? Follow();
}
