namespace Utils.UI;

public enum ScreenProportionsSwitcherMode
{
    None,

    /// <summary>Seen in windows that are at most as wide as the reference.</summary>
    Greater,

    /// <summary>Seen in wider windows.</summary>
    Less,
}

/// <summary>Shows something only in windows of some shapes.</summary>
public sealed class ScreenProportionsSwitcher : Component
{
    [FromScene] private Vector2 _referenceResolution = new(2048, 1536);
    [FromScene] private ScreenProportionsSwitcherMode _mode;
    [FromScene] private SceneObject target;

    protected override void OnLateFrame()
    {
        if (_mode == ScreenProportionsSwitcherMode.None)
            return;
        // In hundredths, so that windows that differ by a pixel count as alike.
        bool isWider = Screen.Width * 100 / Screen.Height > (int)(_referenceResolution.X * 100 / _referenceResolution.Y);
        target.Active = isWider == (_mode == ScreenProportionsSwitcherMode.Less);
    }
}
