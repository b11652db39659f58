namespace Quarn.Core.CrossPromo;

/// <summary>Makes the icon in one of the corners, which are the objects below it, named like their locations.</summary>
public sealed class CrossPromoButtonFactory : Component
{
    [FromScene] private CrossPromoButton _prototype;

    /// <summary>None when there is no such corner.</summary>
    public CrossPromoButton? Create(CrossPromoSettings settings)
    {
        var corner = Object.Children.FirstOrDefault(it => it.Name == settings.IconLocation.ToString());
        return corner == null ? null : SceneObject.Copy(_prototype, corner, settings);
    }
}
