namespace QuarnFx.PlanarShadows;

/// <summary>The shadows of one picture, one for each light that reaches it.</summary>
public sealed class PlanarShadowMeshGroup : Component
{
    public PlanarShadowMesh[] shadowMeshes = [];
    public PlanarShadowCaster parentCaster;

    /// <summary>A figure stands on one floor with all its parts.</summary>
    public Vector3 casterPosition => parentCaster.Object.Position;

    public float height => casterPosition.Y;

    public void SetMaterialGlobalLight(PlanarLightingPlane plane, PlanarLightingConfig config)
    {
        for (int i = 0; i < shadowMeshes.Length; i++)
            if (i == 0 && config.globalLightShadowMaterial is { } material)
                shadowMeshes[i].Lay(material, config.color, plane.shadowHeight, config.lean);
            else
                shadowMeshes[i].Hide();
    }

    public void SetMaterial(List<PlanarLightingSpot> spots)
    {
        for (int i = 0; i < shadowMeshes.Length; i++)
            if (i < spots.Count)
                shadowMeshes[i].Lay(spots[i].shadowMaterial, spots[i].color, spots[i].plane.shadowHeight, spots[i].LeanOf(casterPosition));
            else
                shadowMeshes[i].Hide();
    }

    /// <summary>The nearest first.</summary>
    public void Sort(List<PlanarLightingSpot> spots) => spots.Sort(Comparision);

    public void DeactivateShadows()
    {
        foreach (var shadow in shadowMeshes)
            shadow.Hide();
    }

    private int Comparision(PlanarLightingSpot l0, PlanarLightingSpot l1) =>
        Vector3.DistanceSquared(l0.spotPosition, casterPosition).CompareTo(Vector3.DistanceSquared(l1.spotPosition, casterPosition));
}
