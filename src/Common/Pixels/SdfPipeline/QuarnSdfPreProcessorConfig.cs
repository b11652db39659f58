namespace Quarn.Fx.Sprites.SdfPipeline;

/// <summary>A step that prepares pictures for their field of distances.</summary>
public abstract class QuarnSdfPreProcessorConfig : Asset
{
    /// <summary>What is less opaque counts as clear.</summary>
    [FromScene] public float AlphaCutoff { get; init; } = 0.9f;

    /// <summary>Gives a new picture.</summary>
    public abstract RGBAImage Process(RGBAImage image);

    /// <summary>The same shape in another look.</summary>
    protected static RGBAImage Change(RGBAImage image, Func<Color, Color> change)
    {
        var changed = new RGBAImage(image.Width, image.Height);
        for (int i = 0; i < changed.Pixels.Length; i++)
            changed.Pixels[i] = change(image.Pixels[i]);
        return changed;
    }
}
