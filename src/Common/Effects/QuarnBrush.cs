using Quarn.Core;

namespace QuarnFx.VertexPaint;

/// <summary>Full strength up to the inner radius, none from the outer one on.</summary>
public class QuarnBrush
{
    public float radiusMin, radiusMax;
    public Color color;
    public required QuarnBlender blender;

    public Color Blend(Color source, float distance)
    {
        if (distance > radiusMax)
            return source;
        if (distance < radiusMin || radiusMax <= radiusMin)
            return color;
        return blender.Blend(source, color.WithAlpha(1 - (distance - radiusMin) / (radiusMax - radiusMin)));
    }
}

/// <summary>What becomes of a colour under another one.</summary>
public abstract class QuarnBlender
{
    public static readonly QuarnBlender alpha = new QuarnBlenderAlpha();
    public static readonly QuarnBlender add = new QuarnBlenderAdd();
    public static readonly QuarnBlender mul = new QuarnBlenderMul();

    public abstract Color Blend(Color source, Color dest);
}

public class QuarnBlenderAlpha : QuarnBlender
{
    public override Color Blend(Color source, Color dest)
    {
        float share = Math.Clamp(dest.A, 0, 1);
        return new Color(Calc.Mix(source.R, dest.R, share), Calc.Mix(source.G, dest.G, share), Calc.Mix(source.B, dest.B, share), Calc.Mix(source.A, dest.A, share));
    }
}

public class QuarnBlenderAdd : QuarnBlender
{
    public override Color Blend(Color source, Color dest) => new(source.R + dest.R, source.G + dest.G, source.B + dest.B, source.A + dest.A);
}

public class QuarnBlenderMul : QuarnBlender
{
    public override Color Blend(Color source, Color dest) => new(source.R * dest.R, source.G * dest.G, source.B * dest.B, source.A * dest.A);
}
