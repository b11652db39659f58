namespace QuarnFx.PlanarShadows;

/// <summary>Lays the shadows of all casters of a scene on the floors below them, flattened copies of their pictures.</summary>
public sealed class PlanarLightingSystem : Component
{
    private LightingGroupInternal _dynamicGroup;
    private List<PlanarLightingGroup> _groups = [];

    [FromScene] public PlanarLightingConfig config;

    /// <summary>Casters below them count, also while they are switched off.</summary>
    [FromScene] private SceneObject[] _inactiveRoots = [];

    protected override void OnCreated()
    {
        var planes = Scenes.FindAll<PlanarLightingPlane>().ToArray();
        var spots = Scenes.FindAll<PlanarLightingSpot>().ToArray();
        _dynamicGroup = new LightingGroupInternal(config) { dynamicSortCasters = true };
        _groups = Scenes.FindAll<PlanarLightingGroup>();
        _groups.ForEach(group => group.Inject(config));
        var meshes = new List<PlanarShadowMeshGroup>();
        foreach (var caster in Scenes.FindAll<PlanarShadowCaster>().Union(_inactiveRoots.SelectMany(root => root.FindAll<PlanarShadowCaster>(inactive: true))))
        {
            caster.Inject(config);
            caster.Init();
            caster.CreateMeshes(meshes);
            foreach (var mesh in meshes)
                (caster.dynamicLightGroup ? _dynamicGroup : _groups.Find(group => group.Contains(mesh.casterPosition))?.lightingGroupInternal)?.casters.Add(mesh);
        }
        _groups.ForEach(group => group.Init());
        _dynamicGroup.Init(planes, spots);
    }

    protected override void OnLateFrame()
    {
        foreach (var group in _groups)
            group.lightingGroupInternal.UpdateLighting();
        _dynamicGroup.UpdateLighting();
    }
}
