using QuarnGeometry.Core.Frustum;
using QuarnGeometry.Core.Frustum.Bsp;

namespace Utils.Motions.Core.DragDrop.Snapping.UpdateService;

/// <summary>Lets the places of a scene hold what they have, those out of sight not at all. One for each scene.</summary>
public class SnappingUpdateService : Component, IBoundsContainer, ITransformContainer
{
    private readonly List<SnappingUpdateProxy> _dynamicList = [], _visibleSnappings = [];
    private readonly HashSet<ISnappingUpdate> _itemsMap = [];
    private readonly FrustumWorldPlanes _frustum = new();
    private DynamicBspTree<SnappingUpdateProxy> _bspTree;

    [FromScene] public FrustumCullingMode frustumCullingMode = FrustumCullingMode.FixedUpdate;
    [FromScene] public int bspTreeDepth = 8;

    /// <summary>So many steps at the beginning all places are looked after.</summary>
    [FromScene] public int fullUpdateFrames = 15;
    [FromScene] public Bounds bspTreeBounds = new(Vector3.Zero, new Vector3(1024));

    /// <summary>None: all places count as seen.</summary>
    [FromScene] public Camera? worldCamera;

    public int framesLeft { get; private set; }

    public Bounds boundsContainerValue
    {
        get => bspTreeBounds;
        set => bspTreeBounds = value;
    }

    public SceneObject transformValue => Object;

    [Inject]
    public void Initialize()
    {
        _bspTree = new DynamicBspTree<SnappingUpdateProxy>(new DynamicBspTreeConfig(bspTreeBounds, bspTreeDepth));
        framesLeft = fullUpdateFrames;
    }

    /// <summary>Once for each.</summary>
    public void AddItem(SnappingUpdateMode mode, Bounds bounds, ISnappingUpdate item)
    {
        if (!_itemsMap.Add(item))
            return;
        var proxy = new SnappingUpdateProxy(mode, bounds, item);
        if (mode.HasFlag(SnappingUpdateMode.FrustumCulling))
            _bspTree.InsertOrUpdate(proxy);
        else
            _dynamicList.Add(proxy);
    }

    public void FrustumCull()
    {
        if (frustumCullingMode.HasFlag(FrustumCullingMode.Manual))
            FrustumCullInternal();
    }

    protected override void OnStep()
    {
        if (frustumCullingMode.HasFlag(FrustumCullingMode.FixedUpdate))
            FrustumCullInternal();
        Run(_visibleSnappings, static item => item.SnappingFixedUpdate());
        Run(_dynamicList, static item => item.SnappingFixedUpdate());
        if (framesLeft > 0)
            framesLeft--;
    }

    protected override void OnFrame()
    {
        if (frustumCullingMode.HasFlag(FrustumCullingMode.Update))
            FrustumCullInternal();
        Run(_visibleSnappings, static item => item.SnappingUpdate());
        Run(_dynamicList, static item => item.SnappingUpdate());
    }

    private static void Run(List<SnappingUpdateProxy> proxies, Action<ISnappingUpdate> step)
    {
        for (int i = 0; i < proxies.Count; i++)
        {
            // Places may go before their scene does, and one that fails must not drop what others hold.
            if (!proxies[i].update.Exists())
                continue;
            try
            {
                step(proxies[i].update);
            }
            catch (Exception error)
            {
                Log.Error(error, proxies[i].update);
            }
        }
    }

    private void FrustumCullInternal()
    {
        if (worldCamera == null || framesLeft > 0)
        {
            _bspTree.GetAll(_visibleSnappings);
            return;
        }
        _frustum.FromCamera(worldCamera);
        _bspTree.Search(_frustum, _visibleSnappings);
    }
}
