namespace QuarnFx.PlanarShadows;

/// <summary>Knows which floor each thing and each lamp belongs to.</summary>
internal sealed class LightingGroupInternal(PlanarLightingConfig config)
{
    public readonly List<PlanarShadowMeshGroup> casters = [];
    private PlanarLightingSpot[] _spots = [];
    private PlanarLightingBlock[] _blocks = [];

    /// <summary>Things go from floor to floor.</summary>
    public bool dynamicSortCasters, dynamicSortSpots;

    public void Init(PlanarLightingPlane[] planes, PlanarLightingSpot[] spots)
    {
        _spots = spots;
        _blocks = Array.ConvertAll(planes, plane => new PlanarLightingBlock(plane));
        SortCasters();
        SortSpots();
    }

    public void UpdateLighting()
    {
        if (dynamicSortCasters)
            SortCasters();
        if (dynamicSortSpots)
            SortSpots();
        foreach (var block in _blocks)
            if (config.globalLight)
                block.UpdateGlobalLighting(config);
            else
                block.UpdateLighting();
    }

    /// <summary>The highest floor that isn't above; of equal ones the last.</summary>
    public PlanarLightingBlock? FindBlock(float height)
    {
        PlanarLightingBlock? best = null;
        foreach (var block in _blocks)
            if (height - block.height >= config.minHeightLimit && (best == null || block.height >= best.height))
                best = block;
        return best;
    }

    private void SortCasters()
    {
        foreach (var block in _blocks)
            block.casters.Clear();
        foreach (var caster in casters)
            if (caster != null)
                FindBlock(caster.height)?.casters.Add(caster);
    }

    private void SortSpots()
    {
        foreach (var block in _blocks)
            block.spots.Clear();
        foreach (var spot in _spots)
            FindBlock(spot.height)?.spots.Add(spot);
    }
}
