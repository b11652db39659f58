namespace MiniGames.Games.Gingerbread;

/// <summary>A pattern that repeats over the glaze.</summary>
public sealed class PatternModel : Asset
{
    /// <summary>How often it repeats across the biscuit.</summary>
    [FromScene] public float scale = 32;
    [FromScene] public Texture pattern;

    /// <summary>What the child taps.</summary>
    [FromScene] public Sprite sprite;

    public void ApplyToMaterial(Material material, PatternModelMapping mapping)
    {
        pattern.Repeat = true;
        material.Set(mapping.texture, pattern);
        material.Set(mapping.textureScale, new Vector4(scale, scale, 0, 0));
    }

    public void ApplyToImage(Picture? image)
    {
        if (image != null)
            image.Sprite = sprite;
    }
}
