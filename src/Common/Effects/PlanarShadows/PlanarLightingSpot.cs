namespace QuarnFx.PlanarShadows;

/// <summary>A lamp that throws shadows.</summary>
public sealed class PlanarLightingSpot : Component
{
    private const string lightParamName = "_Light";

    [FromScene] public Material shadowMaterial;

    public PlanarLightingPlane plane { get; set; }

    public Vector3 spotPosition => Object.Position;

    public float height => spotPosition.Y;

    public void Init() => shadowMaterial = shadowMaterial.Copy();

    public void UpdateInternal()
    {
        shadowMaterial.Set(lightParamName, new Vector4(spotPosition, 0));
        shadowMaterial.Set(PlanarLightingPlane.heightParamName, plane.height + plane.renderOffset);
    }
}
