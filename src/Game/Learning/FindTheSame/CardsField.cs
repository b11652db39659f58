namespace RodIroze.Games.FindTheSame;

/// <summary>The cards that show at the start what a pair is. A tap anywhere sends them away.</summary>
public sealed class CardsField : Component, IClickable
{
    [FromScene] private string _skipTriggerName = "Skip";
    [FromScene] private Animator _animator;
    // Not the socks' one, which is off until they hang there.
    [FromScene] private Backdrop _collider;

    public void OnPointerClick(Pointer pointer)
    {
        _animator.Trigger(_skipTriggerName);
        _collider.Enabled = false;
    }
}
