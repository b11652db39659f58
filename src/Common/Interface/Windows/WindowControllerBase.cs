namespace Velko.UI;

public abstract class WindowControllerBase : Component
{
    /// <summary>Plays when its turn comes.</summary>
    public abstract Tween Show<T>(T window) where T : WindowBase;

    /// <inheritdoc cref="Show"/>
    public abstract Tween Hide<T>(T window, HideType hideType) where T : WindowBase;
}
