namespace Engine;

// Parents, children and the switch that wakes them.
public sealed partial class SceneObject
{
    /// <summary>Its own switch. Creation callbacks run inside `Active = true`.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            Check();
            if (_active == value)
                return;
            _active = value;
            SettleTree();
        }
    }

    /// <summary>Active together with all parents.</summary>
    public bool IsActive => _isActive && !IsGone;

    public SceneObject? Parent
    {
        get
        {
            Check();
            return _parent;
        }
    }

    public IReadOnlyList<SceneObject> Children => _children;

    /// <summary>The place among its siblings.</summary>
    public int Index
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            Check();
            if (Siblings is not { } siblings)
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            TreeVersion++;
        }
    }

    private List<SceneObject> OwnChildren => ReferenceEquals(_children, s_childless) ? _children = [] : _children;

    // A template's root has none.
    private List<SceneObject>? Siblings => _parent?.OwnChildren ?? (IsTemplate ? null : Tree.Roots(_scene));

    /// <summary>Becomes the last child; without a parent a topmost object.</summary>
    public void MoveTo(SceneObject? parent, bool keepPlace = true)
    {
        Check();
        parent?.Check();
        for (var above = parent; above is not null; above = above._parent)
            if (ReferenceEquals(above, this))
                throw new InvalidOperationException($"'{Path}' can't move below itself");
        var (position, rotation, scale) = (Position, Rotation, Scale);
        Siblings?.Remove(this);
        _parent = parent;
        if (parent is not null)
            SetScene(parent._scene);
        Siblings?.Add(this);
        Reshaped();
        if (keepPlace)
        {
            (Position, Rotation) = (position, rotation);
            var above = parent?.Scale ?? Vector3.One;
            LocalScale = new Vector3(Share(scale.X, above.X), Share(scale.Y, above.Y), Share(scale.Z, above.Z));
        }
        SpreadOpacity();
        SettleTree();

        static float Share(float whole, float above) => above == 0 ? whole : whole / above;
    }

    /// <summary>Becomes a topmost object that stays when scenes change.</summary>
    public void Survive()
    {
        MoveTo(null);
        EnterScene(Tree.Survivors);
    }

    /// <summary>A topmost object becomes one of another scene.</summary>
    internal void EnterScene(string scene)
    {
        Siblings?.Remove(this);
        SetScene(scene);
        Tree.Roots(scene).Add(this);
    }

    /// <summary>An object whose tree has no callbacks until Wake. Without parent and scene it is a template.</summary>
    internal static SceneObject Build(string name, SceneObject? parent, string? scene) => new(name, parent, scene, awake: false);

    /// <summary>Creation callbacks of the whole tree, parents first, then the enable callbacks.</summary>
    internal void Wake() => Wake([this]);

    /// <summary>Wakes all together, so that every creation callback has run before the first enable callback.</summary>
    internal static void Wake(IReadOnlyList<SceneObject> trees)
    {
        TreeVersion++;
        var components = new List<Component>();
        foreach (var tree in trees)
        {
            tree.SetAwake();
            tree.SetActive();
            tree.Collect(components);
        }
        Settle(components);
    }

    private void SetAwake()
    {
        IsAwake = true;
        foreach (var child in _children)
            child.SetAwake();
    }

    private void SetScene(string scene)
    {
        _scene = scene;
        foreach (var child in _children)
            child.SetScene(scene);
    }

    private void SettleTree()
    {
        TreeVersion++;
        SetActive();
        if (!IsAwake || (_components.Count == 0 && _children.Count == 0))
            return;
        var components = new List<Component>();
        Collect(components);
        Settle(components);
    }

    private static void Settle(List<Component> components) => Settle(components, 0, components.Count);

    private static void Settle(List<Component> components, int first, int end)
    {
        for (int i = first; i < end; i++)
            if (components[i].OwnerUnchecked._isActive)
                components[i].Create();
        for (int i = first; i < end; i++)
            if (components[i].IsCreated && !components[i].IsGone)
                components[i].Settle();
    }

    private void SetActive()
    {
        _isActive = _active && (_parent?._isActive ?? true);
        foreach (var child in _children)
            child.SetActive();
    }

    private void Collect(List<Component> components)
    {
        components.AddRange(_components);
        foreach (var child in _children)
            child.Collect(components);
    }
}
