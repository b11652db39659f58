namespace QuarnFx.PlanarShadows;

/// <summary>The shadows of one picture, one for each light that reaches it.</summary>
public sealed class PlanarShadowMeshGroup : Component
{
    public Picture[] shadowMeshes = [];
    public PlanarShadowCaster parentCaster;

    /// <summary>A figure stands on one floor with all its parts.</summary>
    public Vector3 casterPosition => parentCaster.Object.Position;

    public float height => casterPosition.Y;

    public void SetMaterialGlobalLight(Material material)
    {
        for (int i = 0; i < shadowMeshes.Length; i++)
            Show(shadowMeshes[i], i == 0 ? material : null);
    }

    public void SetMaterial(List<PlanarLightingSpot> spots)
    {
        for (int i = 0; i < shadowMeshes.Length; i++)
            Show(shadowMeshes[i], i < spots.Count ? spots[i].shadowMaterial : null);
    }

    /// <summary>The nearest first.</summary>
    public void Sort(List<PlanarLightingSpot> spots) => spots.Sort(Comparision);

    public void DeactivateShadows()
    {
        foreach (var shadow in shadowMeshes)
            Show(shadow, null);
    }

    private int Comparision(PlanarLightingSpot l0, PlanarLightingSpot l1) =>
        Vector3.DistanceSquared(l0.spotPosition, casterPosition).CompareTo(Vector3.DistanceSquared(l1.spotPosition, casterPosition));

    private static void Show(Picture shadow, Material? material)
    {
        if (shadow.Object.Active != (material != null))
            shadow.Object.Active = material != null;
        if (material != null && shadow.Material != material)
            shadow.Material = material;
    }
}
