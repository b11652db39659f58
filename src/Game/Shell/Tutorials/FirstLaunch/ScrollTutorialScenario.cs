using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>The menu is seen at its far end and glides back to its beginning.</summary>
public sealed class ScrollTutorialScenario : Component
{
    [FromScene] private float _scrollDuration = 5;
    [Inject] private FirstLaunchTutorialScrollRect _scrollRect;
    [Inject] private IAutoTapAction _autoTapAction;

    public void Init() => _scrollRect.ShowFarEnd();

    public Promise Run() => _scrollRect.GlideBackAsync(_autoTapAction.TapTarget.TapTransform, _scrollDuration);
}
