using Quarn.Core;

namespace MetaGame.Tutorials;

/// <summary>Dims the game a little behind a hand.</summary>
public sealed class TutorialBlackout : Component
{
    [FromScene] private BoolAnimator _visibleAnimator;

    public void SetVisible(bool value) => _visibleAnimator.SetValue(value);
}
