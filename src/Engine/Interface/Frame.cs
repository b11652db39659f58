namespace Engine;

/// <summary>
/// The object's rectangle in its parent's. Anchors are shares of the parent's rectangle; the object's own place is its pivot's.
/// Whoever moves the object moves the frame with it.
/// </summary>
public class Frame : Component
{
    private static readonly List<Frame> s_live = [];

    private Vector2 _anchorMin = new(0.5f), _anchorMax = new(0.5f), _pivot = new(0.5f), _size;
    private Vector3 _offset, _written;

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Change(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Change(ref _anchorMax, value);
    }

    public Vector2 Pivot
    {
        get => _pivot;
        set => Change(ref _pivot, value);
    }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector3 Offset
    {
        get
        {
            Follow();
            return _offset;
        }
        set
        {
            _offset = value;
            _written = Object.LocalPosition;
            Arrange();
        }
    }

    /// <summary>What it has beyond its anchors.</summary>
    public Vector2 Size
    {
        get => _size;
        set => Change(ref _size, value);
    }

    /// <summary>In the object's own space.</summary>
    public Rect Box
    {
        get
        {
            var outer = Outer;
            var size = _size + (_anchorMax - _anchorMin) * new Vector2(outer.Width, outer.Height);
            return new Rect(-_pivot.X * size.X, -_pivot.Y * size.Y, size.X, size.Y);
        }
    }

    private Rect Outer
    {
        get
        {
            var parent = Object.Parent;
            return parent == null ? default : parent.Get<Canvas>()?.Box ?? parent.Get<Frame>()?.Box ?? default;
        }
    }

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    public void Corners(Span<Vector3> world)
    {
        Arrange();
        var box = Box;
        ref readonly var toWorld = ref Object.ToWorld;
        for (int i = 0; i < 4; i++)
            world[i] = Vector3.Transform(new Vector3(box.X + (i > 1 ? box.Width : 0), box.Y + (i is 1 or 2 ? box.Height : 0), 0), toWorld);
    }

    /// <summary>Puts all where their parents' rectangles want them now.</summary>
    internal static void ArrangeAll()
    {
        foreach (var frame in s_live)
            frame.Arrange();
    }

    internal static void Reset() => s_live.Clear();

    internal override void Enter()
    {
        s_live.Add(this);
        Arrange();
    }

    internal override void Leave() => s_live.Remove(this);

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        Follow();
        field = value;
        Arrange();
    }

    private void Arrange()
    {
        Follow();
        var outer = Outer;
        var anchor = Vector2.Lerp(_anchorMin, _anchorMax, 0.5f) + (_pivot - new Vector2(0.5f)) * (_anchorMax - _anchorMin);
        _written = _offset + new Vector3(outer.X + anchor.X * outer.Width, outer.Y + anchor.Y * outer.Height, 0);
        Object.LocalPosition = _written;
    }

    private void Follow()
    {
        _offset += Object.LocalPosition - _written;
        _written = Object.LocalPosition;
    }
}
