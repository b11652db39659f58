namespace QuarnFx.PlanarShadows;

/// <summary>A floor on which shadows lie, as high as its object.</summary>
public sealed class PlanarLightingPlane : Component
{
    internal const string heightParamName = "_PlaneHeight";

    /// <summary>What is higher above it throws no shadow.</summary>
    [FromScene] public float heigthMax = 1;

    /// <summary>Shadows lie so far above it.</summary>
    [FromScene] public float renderOffset = 0.016f;

    public Material? globalLightShadowMaterial { get; private set; }

    public float height => Object.Position.Y;

    public void Init(Material? globalLightMaterial) => globalLightShadowMaterial = globalLightMaterial?.Copy();

    public void UpdateInternal() => globalLightShadowMaterial?.Set(heightParamName, height + renderOffset);
}
