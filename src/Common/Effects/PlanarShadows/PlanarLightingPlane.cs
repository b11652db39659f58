namespace QuarnFx.PlanarShadows;

/// <summary>A floor on which shadows lie, as high as its object.</summary>
public sealed class PlanarLightingPlane : Component
{
    /// <summary>What is higher above it throws no shadow.</summary>
    [FromScene] public float heigthMax = 1;

    /// <summary>Shadows lie so far above it.</summary>
    [FromScene] public float renderOffset = 0.016f;

    public float height => Object.Position.Y;

    public float shadowHeight => height + renderOffset;

    /// <summary>Paler under what is higher, until there is none.</summary>
    public Color Fade(Color shadow, float caster) => shadow.With(shadow.A * Math.Clamp(1 - (caster - height) / heigthMax, 0, 1));
}
