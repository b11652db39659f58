using Quarn.Core.Asyncs;

namespace GamesStartScene.Reward;

/// <summary>The gift that flies out of a game's house and opens.</summary>
public sealed class RewardBoxAnimator : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _showState = "Show";
    [FromScene] private string _closeState = "Close";
    [FromScene] private float _hideTimeout = 1;
    [Inject] private RewardGiftSyncPoints _giftSyncPosition;

    /// <summary>Where the gift comes from.</summary>
    public void SetGiftSyncPosition(SceneObject source) => _giftSyncPosition.SetSource(source);

    public async Promise Show()
    {
        _animator.Play(_showState);
        await _animator.WaitStateFinishAsync(_showState, 0);
    }

    public async Promise Hide()
    {
        _animator.Play(_closeState);
        await Timeline.Delay(_hideTimeout);
    }
}
