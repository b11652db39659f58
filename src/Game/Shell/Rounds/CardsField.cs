namespace MetaGame.MiniGames;

/// <summary>The cards that show at the start how a game goes. A tap anywhere sends them away.</summary>
public sealed class CardsField : Component, IClickable
{
    [FromScene] private string _skipTriggerName = "Skip";
    [FromScene] private Animator _animator;
    // Not the one of the toys, which is off until they have come.
    [FromScene] private Backdrop _collider;

    public void OnPointerClick(Pointer pointer)
    {
        _animator.Trigger(_skipTriggerName);
        _collider.Enabled = false;
    }
}
