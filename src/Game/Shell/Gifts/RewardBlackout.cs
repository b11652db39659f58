using Quarn.Core;

namespace GamesStartScene.Reward;

/// <summary>Night falls over the village while a gift is opened, and nothing in it takes taps.</summary>
public sealed class RewardBlackout : Component
{
    [FromScene] private BoolAnimator _visibleAnimator;
    [FromScene] private BoolAnimator _grassAnimator;

    /// <summary>Until the handle is disposed.</summary>
    public IDisposable Show()
    {
        _visibleAnimator.SetValue(true);
        return new DisposableCallback(Hide);
    }

    /// <summary>The hill on which the gift stands.</summary>
    public void SetGrassVisible(bool value) => _grassAnimator.SetValue(value);

    private void Hide()
    {
        // The child may have left while the gift was open.
        if (_visibleAnimator == null)
            return;
        _visibleAnimator.SetValue(false);
        _grassAnimator.SetValue(false);
    }
}
