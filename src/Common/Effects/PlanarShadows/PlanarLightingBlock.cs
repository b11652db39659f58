namespace QuarnFx.PlanarShadows;

/// <summary>A floor with all that stands on it and all lamps that shine on it.</summary>
internal sealed class PlanarLightingBlock(PlanarLightingPlane plane)
{
    public readonly List<PlanarLightingSpot> spots = [];
    public readonly List<PlanarShadowMeshGroup> casters = [];

    public float height => plane.height;

    public void UpdateGlobalLighting(PlanarLightingConfig config)
    {
        foreach (var caster in casters)
            if (caster != null && Reaches(caster))
                caster.SetMaterialGlobalLight(plane, config);
    }

    public void UpdateLighting()
    {
        foreach (var spot in spots)
            spot.plane = plane;
        foreach (var caster in casters)
        {
            if (caster == null || !Reaches(caster))
                continue;
            caster.Sort(spots);
            caster.SetMaterial(spots);
        }
    }

    private bool Reaches(PlanarShadowMeshGroup caster)
    {
        if (caster.Enabled && caster.height <= height + plane.heigthMax)
            return true;
        caster.DeactivateShadows();
        return false;
    }
}
