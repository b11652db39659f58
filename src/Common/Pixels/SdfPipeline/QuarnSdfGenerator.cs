namespace Quarn.Fx.Sprites.SdfPipeline;

/// <summary>Turns a shape into a picture of distances, out of which lines and edges of any width can be made.</summary>
public static class QuarnSdfGenerator
{
    /// <summary>The opacity tells how far the shape's edge is: 0.5 on it, 1 at `maxInside` pixels inside, 0 at `maxOutside` pixels outside.</summary>
    /// <param name="source">Its opacity is the shape.</param>
    /// <param name="postProcessDistance">So near to the edge distances are made exact to a part of a pixel.</param>
    public static RGBAImage Generate(RGBAImage source, float maxInside, float maxOutside, float postProcessDistance)
    {
        var inside = new SdfImage(source, isInverse: true);
        inside.Measure(postProcessDistance);
        var outside = new SdfImage(source, isInverse: false);
        outside.Measure(postProcessDistance);
        var result = new RGBAImage(source.Width, source.Height);
        for (int i = 0; i < result.Pixels.Length; i++)
            result.Pixels[i] = source.Pixels[i] with { A = 0.5f + (Share(inside[i], maxInside) - Share(outside[i], maxOutside)) / 2 };
        return result;

        static float Share(float distance, float most) => Math.Clamp(distance / (most < 2 ? 1 : most), 0, 1);
    }
}
