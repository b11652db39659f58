namespace Quarn.Fx.Sprites;

internal static class ScrolledPictures
{
    private const string Shader = "scrolled", Texture = "_Repeated";

    /// <summary>Begins the picture somewhere else, by shares of its size.</summary>
    public static void Scroll(this Picture picture, string offsetProperty, Vector2 offset)
    {
        // Its texture would be drawn for nobody.
        if (!Drawing.IsSeen)
            return;
        var material = picture.OwnMaterial;
        if (!material.Has(Texture) && picture.Sprite is { } sprite)
        {
            // The picture itself shares its texture with others, and can't go on beyond its edge.
            sprite.Texture.Repeat = true;
            material.Set(Texture, sprite.Texture);
            material.Shader = Shader;
        }
        material.Set(offsetProperty, new Vector4(offset, 0, 0));
    }
}
