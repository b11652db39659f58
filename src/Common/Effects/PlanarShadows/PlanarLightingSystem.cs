namespace QuarnFx.PlanarShadows;

/// <summary>Lays the shadows of all casters of a scene on the floors below them, flattened copies of their pictures.</summary>
public sealed class PlanarLightingSystem : Component
{
    private readonly LightingGroupInternal _dynamicGroup = new() { dynamicSortCasters = true };
    private List<PlanarLightingGroup> _groups = [];

    [FromScene] public PlanarLightingConfig config;

    /// <summary>Casters below them count, also while they are switched off.</summary>
    [FromScene] private SceneObject[] _inactiveRoots = [];

    protected override void OnCreated()
    {
        var planes = Scenes.FindAll<PlanarLightingPlane>().ToArray();
        foreach (var plane in planes)
            plane.Init(config.globalLightShadowMaterial);
        var spots = Scenes.FindAll<PlanarLightingSpot>().ToArray();
        foreach (var spot in spots)
            spot.Init();
        _groups = Scenes.FindAll<PlanarLightingGroup>();
        var meshes = new List<PlanarShadowMeshGroup>();
        foreach (var caster in Scenes.FindAll<PlanarShadowCaster>().Union(_inactiveRoots.SelectMany(root => root.FindAll<PlanarShadowCaster>(inactive: true))))
        {
            caster.Inject(config);
            caster.Init();
            caster.CreateMeshes(meshes);
            foreach (var mesh in meshes)
                (caster.dynamicLightGroup ? _dynamicGroup : _groups.Find(group => group.Contains(mesh.casterPosition))?.lightingGroupInternal)?.casters.Add(mesh);
        }
        foreach (var group in _groups)
        {
            group.lightingGroupInternal.minHeightLimit = config.minHeightLimit;
            group.Init();
        }
        _dynamicGroup.minHeightLimit = config.minHeightLimit;
        _dynamicGroup.Init(planes, spots);
    }

    protected override void OnLateFrame()
    {
        foreach (var group in _groups)
            group.lightingGroupInternal.UpdateLighting(config.globalLight);
        _dynamicGroup.UpdateLighting(config.globalLight);
    }
}
