using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>What glides past in a demonstration.</summary>
public sealed record FirstLaunchTutorialScrollRect(LayoutRect LayoutRect)
{
    private const float WindowWidth = 1920;

    public void ShowFarEnd() => LayoutRect.AlignPosition = new Vector3(WindowWidth - LayoutRect.Size.X, 0, 0);

    public async Promise GlideBackAsync(float seconds) =>
        await Tween.Vector(() => LayoutRect.AlignPosition, value => LayoutRect.AlignPosition = value, Vector3.Zero, seconds).Unscaled().ToPromise();
}
