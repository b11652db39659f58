namespace Engine;

/// <summary>
/// What one camera draws, from back to front: canvases over the world, then sort groups from the outermost in, order, depth, place in the tree.
/// </summary>
internal sealed class DrawOrder
{
    /// <summary>So small that nobody sees it, and so large that rounding errors never turn an order round.</summary>
    public const float DepthStep = 1 / 1024f;

    // For comparisons, which come with every move of a pointer.
    private static readonly List<SceneObject> s_aLine = [], s_bLine = [];

    private readonly List<Level> _levels = [];
    private readonly List<Entry> _entries = [];
    private readonly List<Component> _listeners = [];
    private int _levelsUsed, _version = -1;
    private uint _index;
    private Vector3 _forward;

    /// <summary>A drawable and the masks that it heeds.</summary>
    public readonly record struct Entry(Drawable Drawable, List<Mask> Masks);

    public List<Entry> Entries => _entries;

    /// <summary>False after a change of the tree, or when something has come nearer or gone farther.</summary>
    public bool IsCurrent => _version == SceneObject.TreeVersion;

    public void Update(Camera camera)
    {
        var forward = camera.Forward;
        // To a turned camera all that moves comes nearer or goes farther.
        if (IsCurrent && forward == _forward && forward is { X: 0, Y: 0 })
            return;
        _forward = forward;
        _entries.Clear();
        _listeners.Clear();
        _levelsUsed = 0;
        _index = 0;
        var all = NewLevel(null);
        foreach (string scene in Tree.Scenes)
            foreach (var root in Tree.Roots(scene))
                // Not those of a scene that is still on its way.
                if (root.IsAwake)
                    Gather(root, all, camera);
        Flatten(all);
        // They would keep scenes that are gone.
        for (int unused = _levelsUsed; unused < _levels.Count; unused++)
            _levels[unused].Begin(null);
        // Last, since sorting makes places.
        _version = SceneObject.TreeVersion;
    }

    /// <summary>Tells whoever wants to know that this camera is about to draw.</summary>
    public void Announce(Camera camera)
    {
        if (_listeners.Count == 0)
            return;
        var frustum = camera.Frustum;
        foreach (var listener in _listeners)
        {
            if (!IsInView(listener.Object, frustum))
                continue;
            try
            {
                ((IBeforeDraw)listener).OnDraw(camera);
            }
            catch (Exception error)
            {
                Log.Error(error, listener);
            }
        }
        Update(camera);
    }

    // Whoever shows nothing itself can't be out of view.
    private static bool IsInView(SceneObject it, ReadOnlySpan<Plane> frustum)
    {
        bool isShown = false;
        foreach (var component in it.Components)
        {
            if (component is not Drawable { IsLive: true } drawable)
                continue;
            if (Calc.Sees(frustum, drawable.Bounds))
                return true;
            isShown = true;
        }
        return !isShown;
    }

    /// <summary>Which of two components is drawn later: positive for the first. Others than drawables count like the one beside them.</summary>
    /// <param name="forward">Where the camera that sees both looks.</param>
    public static int Compare(Component a, Component b, in Vector3 forward)
    {
        List<SceneObject> aLine = LevelsOf(a.Object, s_aLine), bLine = LevelsOf(b.Object, s_bLine);
        int same = 0;
        while (same < aLine.Count && same < bLine.Count && ReferenceEquals(aLine[same], bLine[same]))
            same++;
        var (aKey, aPlace) = same < aLine.Count ? (KeyOf(aLine[same], 0, forward), aLine[same]) : (KeyOf(a, forward), a.Object);
        var (bKey, bPlace) = same < bLine.Count ? (KeyOf(bLine[same], 0, forward), bLine[same]) : (KeyOf(b, forward), b.Object);
        int keys = aKey.CompareTo(bKey);
        if (keys == 0)
            keys = CompareInTree(aPlace, bPlace);
        // A scene that is gone would stay in memory.
        aLine.Clear();
        bLine.Clear();
        return keys;
    }

    /// <summary>In whole steps.</summary>
    public static float DepthOf(SceneObject it, in Vector3 forward)
    {
        // The whole row at once: processors wait when they read parts of what was just written.
        return MathF.Round(Vector4.Dot(it.ToWorld.W, new Vector4(forward, 0)) / DepthStep);
    }

    // The groups around an object, outermost first. A canvas stands beside all others, wherever it hangs.
    private static List<SceneObject> LevelsOf(SceneObject it, List<SceneObject> line)
    {
        Above(it, line, Opens);
        int canvas = line.FindLastIndex(static level => level.Get<Canvas>() is { IsLive: true });
        line.RemoveRange(0, Math.Max(0, canvas));
        return line;
    }

    // The object and those above it that fit, outermost first.
    private static List<SceneObject> Above(SceneObject it, List<SceneObject> line, Func<SceneObject, bool> fits)
    {
        line.Clear();
        for (SceneObject? above = it; above is not null; above = above.Parent)
            if (fits(above))
                line.Add(above);
        line.Reverse();
        return line;
    }

    private static bool Opens(SceneObject it)
    {
        foreach (var component in it.Components)
            if (component.Crew is { IsGroup: true })
                return true;
        return false;
    }

    private static Key KeyOf(Component component, in Vector3 forward)
    {
        var drawable = component as Drawable ?? component.Object.Get<Drawable>();
        return new Key(false, 0, drawable?.Order ?? 0, DepthOf(component.Object, forward), 0);
    }

    private static Key KeyOf(SceneObject level, uint index, in Vector3 forward) => level.Get<Canvas>() is { IsLive: true } canvas
        ? new Key(true, canvas.Layer, canvas.Order, 0, index)
        : level.Get<SortGroup>() is { } group ? new Key(false, group.Layer, group.Order, DepthOf(level, forward), index) : default;

    private static int CompareInTree(SceneObject a, SceneObject b)
    {
        List<SceneObject> aLine = Above(a, s_aLine, static _ => true), bLine = Above(b, s_bLine, static _ => true);
        for (int i = 0; i < aLine.Count && i < bLine.Count; i++)
            if (!ReferenceEquals(aLine[i], bLine[i]))
                return aLine[i].Scene == bLine[i].Scene ? aLine[i].Index.CompareTo(bLine[i].Index) : SceneIndex(aLine[i]).CompareTo(SceneIndex(bLine[i]));
        return aLine.Count.CompareTo(bLine.Count);

        static int SceneIndex(SceneObject it)
        {
            int index = 0;
            foreach (string scene in Tree.Scenes)
            {
                if (scene == it.Scene)
                    break;
                index++;
            }
            return index;
        }
    }

    private void Gather(SceneObject it, Level level, Camera camera)
    {
        if (!it.IsActive)
            return;
        if (Opens(it))
        {
            var canvas = it.Get<Canvas>();
            if (canvas is { IsLive: true } && canvas.Camera is { } only && only != null && !ReferenceEquals(only, camera))
                return;
            var inner = NewLevel(level);
            (canvas is { IsLive: true } ? _levels[0] : level).Items.Add(new Item(KeyOf(it, _index++, _forward), null, inner));
            level = inner;
        }
        bool isSeen = (camera.Sees & 1 << it.Layer) != 0;
        foreach (var component in it.Components)
        {
            // Only what is live has one.
            if (component.Crew is not { } crew)
                continue;
            if (crew.IsMask)
                level.Masks.Add((Mask)component);
            if (!isSeen)
                continue;
            if (crew.IsDrawable)
            {
                var drawable = (Drawable)component;
                level.Items.Add(new Item(new Key(false, 0, drawable.Order, DepthOf(it, _forward), _index++), drawable, null));
            }
            if (crew.HearsCameras)
                _listeners.Add(component);
        }
        // Counted, since enumerating would leave garbage.
        for (int i = 0; i < it.Children.Count; i++)
            Gather(it.Children[i], level, camera);
    }

    private void Flatten(Level level)
    {
        level.Sort();
        foreach (var item in level.Items)
        {
            if (item.Inner != null)
                Flatten(item.Inner);
            else
                _entries.Add(new Entry(item.Drawable!, level.NearestMasks));
        }
    }

    private Level NewLevel(Level? outer)
    {
        if (_levelsUsed == _levels.Count)
            _levels.Add(new Level());
        var level = _levels[_levelsUsed++];
        level.Begin(outer);
        return level;
    }

    private readonly record struct Key(bool OnCanvas, int Layer, int Order, float Depth, uint Index) : IComparable<Key>
    {
        public int CompareTo(Key other)
        {
            if (OnCanvas != other.OnCanvas)
                return OnCanvas ? 1 : -1;
            if (Layer != other.Layer)
                return Layer < other.Layer ? -1 : 1;
            if (Order != other.Order)
                return Order < other.Order ? -1 : 1;
            // The nearer one is drawn later.
            if (Depth != other.Depth)
                return Depth > other.Depth ? -1 : 1;
            return Index.CompareTo(other.Index);
        }
    }

    private readonly record struct Item(Key Key, Drawable? Drawable, Level? Inner);

    private sealed class Level
    {
        private static readonly Comparison<Item> s_byKey = static (a, b) => a.Key.CompareTo(b.Key);
        private Level? _outer;

        public readonly List<Item> Items = [];
        public readonly List<Mask> Masks = [];

        /// <summary>Its own masks, else those around it.</summary>
        public List<Mask> NearestMasks => Masks.Count > 0 || _outer == null ? Masks : _outer.NearestMasks;

        public void Begin(Level? outer)
        {
            _outer = outer;
            Items.Clear();
            Masks.Clear();
        }

        public void Sort()
        {
            for (int i = 1; i < Items.Count; i++)
            {
                if (Items[i - 1].Key.CompareTo(Items[i].Key) <= 0)
                    continue;
                Items.Sort(s_byKey);
                return;
            }
        }
    }
}
