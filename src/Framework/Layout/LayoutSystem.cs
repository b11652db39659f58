namespace Quarn.Controls.Layout;

/// <summary>
/// The root of a menu. It spans the view of its camera and keeps everything below it in place there, whatever the window's shape:
/// the 1920 × 1080 reference screen always fits in.
/// </summary>
public sealed partial class LayoutSystem : Component, ILayoutRect
{
    private readonly List<LayoutNode> _layoutNodes = [];
    private readonly UpdateScheduler _afterUpdateScheduler = new();
    [FromScene] private string _alignCameraTag = "MainCamera";
    [FromScene] private float _planeDistance = 10;
    [FromScene] private Vector2 _size = new(4, 3);
    [FromScene] private bool _alignToSafeArea;
    [FromScene] private Vector2 _referenceResolution = new(1920, 1080);
    [FromScene] private float _pixelsPerUnit = 100;
    [FromScene] private ScaleMode _scaleMode = ScaleMode.Expand;
    private float _scale;
    private float _itemsScale = 1;
    private Camera? _layoutCamera;
    private LayoutRectInfo _rectInfo;
    private LayoutRectInfo _visibleRectInfo;

    public delegate void LayoutSystemUpdateDelegate();

    /// <summary>After everything has its place in this frame.</summary>
    public event LayoutSystemUpdateDelegate? PostUpdate;

    /// <summary>In the world.</summary>
    public Vector2 Size => _size;

    /// <summary>How much of the world a reference pixel takes.</summary>
    public float Scale => _scale;

    public bool HasCamera => _layoutCamera != null;

    public Camera? GetLayoutCamera() => _layoutCamera;

    public LayoutRectInfo GetRectInfo() => _rectInfo;

    public LayoutRectInfo GetVisibleRectInfo() => _visibleRectInfo;

    public bool IsValid() => float.IsFinite(_scale) && MathF.Abs(_scale) >= 1e-5f;

    /// <summary>After objects were added: until then they have no place and take no taps.</summary>
    public void RebuildScene() => BuildScene();

    /// <summary>The same for whoever knows what changed.</summary>
    public void RebuildNode(SceneObject transform) => BuildScene();

    public void BuildScene()
    {
        InitDependencies();
        BuildRect();
        BuildNodes();
    }

    /// <summary>Before a menu item is destroyed: from now on it is neither placed nor hit.</summary>
    public void RemoveRect(ILayoutRect rect)
    {
        foreach (var node in _layoutNodes)
            node.RemoveRect(rect);
        _layoutNodes.RemoveAll(node => node.Rect == rect);
        _layoutInteractiveNodes.RemoveAll(node => node.Rect == rect);
    }

    public void RemoveTransform(SceneObject transform)
    {
        foreach (var node in _layoutNodes)
            node.RemoveTransform(transform);
        _layoutNodes.RemoveAll(node => node.Transform.IsAtOrBelow(transform));
        _layoutInteractiveNodes.RemoveAll(node => node.Transform.IsAtOrBelow(transform));
    }

    /// <summary>Rebuilds at the end of the next frame.</summary>
    public void ScheduleRebuildNode(SceneObject parent) => _afterUpdateScheduler.Schedule(() => RebuildNode(parent), 1);

    /// <summary>Destroys the object after the next layout.</summary>
    public void ScheduleDestroyObject(SceneObject go) => _afterUpdateScheduler.Schedule(go.Destroy, 0);

    public float GetAnchorsScale() => _scaleMode switch
    {
        ScaleMode.Horizontal => GetHorizontalAnchorsScale(),
        ScaleMode.Vertical => GetVerticalAnchorsScale(),
        ScaleMode.Expand => GetExpandAnchorsScale(),
        _ => 1,
    };

    public float GetHorizontalAnchorsScale() => _size.Y / _referenceResolution.Y;

    public float GetVerticalAnchorsScale() => _size.X / _referenceResolution.X;

    public float GetExpandAnchorsScale() => MathF.Min(GetHorizontalAnchorsScale(), GetVerticalAnchorsScale());

    public BuildLayoutArgs CreateBuildArgs() => new(_size, _scale, _itemsScale);

    public BuildLayoutScaleArgs CreateBuildLayoutScaleArgs() => new(_itemsScale);

    public LateUpdateLayoutArgs CreateUpdateArgs(float deltaTime) => new(deltaTime, _scale, _itemsScale);

    public void OnPostUpdate() => PostUpdate?.Invoke();

    protected override void OnCreated() => BuildScene();

    protected override void OnStep()
    {
        foreach (var node in _layoutNodes)
            if (node.HasFixedUpdates)
                node.FixedUpdate(new FixedUpdateLayoutArgs(_scale));
    }

    protected override void OnLateFrame()
    {
        // A menu that stays while scenes change follows the camera of the new one.
        if (_layoutCamera == null)
            InitDependencies();
        BuildRect();
        if (!IsValid())
            return;
        UpdateSystem(Clock.Delta);
        OnPostUpdate();
        _afterUpdateScheduler.Run();
    }

    private void InitDependencies() => _layoutCamera = Scenes.Tagged<Camera>(_alignCameraTag);

    private void BuildRect()
    {
        if (_layoutCamera == null)
            return;
        var camera = _layoutCamera;
        var view = camera.Object;
        var forward = Calc.Normal(view.Forward);
        var plane = new Plane(forward, -Vector3.Dot(forward, view.Position + view.Forward * _planeDistance));
        if (!Hit(new Vector2(0.5f), out var center) || !Hit(new Vector2(0.5f, 1), out var top) || !Hit(new Vector2(1, 0.5f), out var right))
            return;
        Object.PlaceAt(center);
        Object.Rotation = view.Rotation;
        _size = 2 * new Vector2(Vector3.Distance(right, center), Vector3.Distance(top, center));
        _visibleRectInfo = LayoutUtils.RectOf(Object, _size, new Vector2(0.5f));
        _rectInfo = _alignToSafeArea ? SafeRect() : _visibleRectInfo;
        _scale = GetAnchorsScale();
        _itemsScale = _scale * _pixelsPerUnit;

        bool Hit(Vector2 viewPoint, out Vector3 point)
        {
            var ray = camera.ViewRay(viewPoint);
            bool hits = ray.Hits(plane, out float distance);
            point = ray.At(distance);
            return hits;
        }
    }

    private LayoutRectInfo SafeRect()
    {
        var screen = new Vector2(Screen.Width, Screen.Height);
        return _visibleRectInfo with
        {
            Size = new Vector2(Screen.Safe.Width, Screen.Safe.Height) * _size / screen,
            Pivot = (screen - Screen.Safe.Center) / screen,
        };
    }

    private void BuildNodes()
    {
        _layoutNodes.Clear();
        _layoutInteractiveNodes.Clear();
        var root = new LayoutNode(this, Object, null);
        _layoutNodes.Add(root);
        foreach (var child in Object.Children)
            AddNodes(root, child);
    }

    // Parents come before what hangs on them: places are found in this order.
    private void AddNodes(LayoutNode node, SceneObject it)
    {
        if (it == null)
            return;
        it.Get<ILayoutInit>()?.LayoutInit(node.Rect, new InitLayoutArgs());
        if (it.Get<ILayoutPoint>() is { } point)
            node.AddPoint(it, point);
        if (it.Get<ILayoutLateUpdate>() is { } lateUpdate)
            node.AddLateUpdate(it, lateUpdate);
        if (it.Get<ILayoutFixedUpdate>() is { } fixedUpdate)
            node.AddFixedUpdate(it, fixedUpdate);
        if (it.Get<ILayoutScale>() is { } scale)
            node.AddScale(it, scale);
        if (it.Get<ILayoutRect>() is { } rect)
        {
            node = new LayoutNode(rect, it, node);
            _layoutNodes.Add(node);
            if (it.Get<LayoutRectEvents>() is { } events)
                AddInteractiveNode(it, rect, events);
        }
        foreach (var child in it.Children)
            AddNodes(node, child);
    }

    private void UpdateSystem(float deltaTime)
    {
        _layoutNodes.RemoveAll(static node => !node.Rect.Exists());
        BuildAll();
        bool systemMoved = false;
        // By index: a handler may add menu items and have the tree built again.
        for (int i = 0; i < _layoutNodes.Count; i++)
        {
            _layoutNodes[i].LateUpdate(CreateUpdateArgs(deltaTime));
            systemMoved |= _layoutNodes[i].UpdateResult.WantsSystem;
        }
        if (systemMoved)
            BuildRect();
        BuildAll(onlyAsked: !systemMoved);
    }

    private void BuildAll(bool onlyAsked = false)
    {
        for (int i = 0; i < _layoutNodes.Count; i++)
        {
            var node = _layoutNodes[i];
            if (onlyAsked && !node.NeedsLayout)
                continue;
            node.BuildLayout(CreateBuildArgs());
            node.BuildLayoutScale(CreateBuildLayoutScaleArgs());
        }
    }
}
