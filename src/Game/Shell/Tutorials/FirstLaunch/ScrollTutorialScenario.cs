using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>The menu is seen at its far end and glides back to its beginning.</summary>
public sealed class ScrollTutorialScenario : Component
{
    [FromScene] private float _scrollDuration = 5;
    [FromScene] private float _windowWidth = 1920;
    [Inject] private FirstLaunchTutorialScrollRect _scrollRect;

    public void Init() => _scrollRect.LayoutRect.AlignPosition = new Vector3(_windowWidth - _scrollRect.LayoutRect.Size.X, 0, 0);

    public async Promise Run()
    {
        var strip = _scrollRect.LayoutRect;
        await Tween.Vector(() => strip.AlignPosition, value => strip.AlignPosition = value, Vector3.Zero, _scrollDuration).ToPromise();
    }
}
