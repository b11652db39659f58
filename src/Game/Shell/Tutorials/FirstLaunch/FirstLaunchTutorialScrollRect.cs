using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>What glides past in a demonstration.</summary>
public sealed record FirstLaunchTutorialScrollRect(LayoutRect LayoutRect)
{
    private const float WindowWidth = 1920;

    public void ShowFarEnd() => LayoutRect.AlignPosition = new Vector3(WindowWidth - LayoutRect.Size.X, 0, 0);

    /// <summary>To the beginning; in a narrow window no farther than until what will be tapped stands in the middle.</summary>
    public async Promise GlideBackAsync(SceneObject tapTarget, float seconds)
    {
        var (strip, view) = (LayoutRect.GetRectInfo(), LayoutRect.Object.Parent!.FindUp<ILayoutRect>()!.GetRectInfo());
        float place = Vector3.Dot(tapTarget.Position - strip.GetWorldLeftAnchorPoint(), strip.AxisX);
        var end = new Vector3(MathF.Min(0, (view.Size.X / 2 - place) / strip.Size.X * LayoutRect.Size.X), 0, 0);
        await Tween.Vector(() => LayoutRect.AlignPosition, value => LayoutRect.AlignPosition = value, end, seconds).Unscaled().ToPromise();
    }
}
