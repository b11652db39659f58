namespace GamesStartScene.Reward;

public sealed class StickerRewardAnimator : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _closedState = "Closed";
    [FromScene] private string _openState = "Open";
    [FromScene] private string _hideState = "Hide";

    public void Close() => _animator.Play(_closedState);

    public void Open() => _animator.Play(_openState);

    public void Hide() => _animator.Play(_hideState);
}
