namespace Engine;

/// <summary>A flat shape that can be touched: an outline of points, or else a rectangle, thickened by a radius. Without any, it covers the drawing beside it.</summary>
public class Area : Component
{
    private static readonly List<Area> s_live = [];

    private Vector2 _center, _size;
    private Vector2[] _points = [];
    private float _radius;
    private FlatShape _outline = new([default], 0);
    private int _place = -1;
    private Rect _covered;

    public Vector2 Center
    {
        get => _center;
        set => Change(ref _center, value);
    }

    public Vector2 Size
    {
        get => _size;
        set => Change(ref _size, value);
    }

    public float Radius
    {
        get => _radius;
        set => Change(ref _radius, value);
    }

    /// <summary>Two are a capsule with a radius, more a polygon. They go before Size.</summary>
    public Vector2[] Points
    {
        get => _points;
        set => Change(ref _points, value);
    }

    internal static List<Area> Live => s_live;

    /// <summary>Changes with the outline in the world.</summary>
    internal int Version { get; private set; }

    internal (Vector2 Min, Vector2 Max) Box { get; private set; }

    /// <summary>Where it stands now, in the world.</summary>
    internal ref readonly FlatShape Outline
    {
        get
        {
            if (CoversDrawing && Object.Get<Drawable>()?.Extent is { } box && box != _covered)
            {
                _covered = box;
                _place = -1;
            }
            if (_place != Object.PlaceVersion)
                Trace();
            return ref _outline;
        }
    }

    private bool CoversDrawing => _points.Length == 0 && _size == Vector2.Zero && _radius == 0;

    /// <summary>The size of a box round it, in the world.</summary>
    public Vector2 Extent
    {
        get
        {
            _ = Outline;
            return Box.Max - Box.Min;
        }
    }

    public bool Contains(Vector3 point) => IsLive && Outline.Contains(Flat(point));

    public bool Overlaps(Area other) => IsLive && other.IsLive && Outline.Overlaps(other.Outline);

    internal static void Reset() => s_live.Clear();

    internal override void Enter() => s_live.Add(this);

    internal override void Leave()
    {
        s_live.Remove(this);
        Contacts.Forget(this);
    }

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);

    private void Change<T>(ref T field, T value)
    {
        field = value;
        _place = -1;
    }

    private void Trace()
    {
        ref readonly var toWorld = ref Object.ToWorld;
        var (center, half) = CoversDrawing
            ? (_center + _covered.Center, new Vector2(_covered.Width, _covered.Height) / 2)
            : (_center, _size / 2);
        int count = _points.Length > 0 ? _points.Length : half == Vector2.Zero ? 1 : 4;
        var corners = _outline.Points.Length == count ? _outline.Points : new Vector2[count];
        for (int i = 0; i < count; i++)
        {
            var corner = center + (_points.Length > 0 ? _points[i] : half * new Vector2(i is 0 or 3 ? -1 : 1, i < 2 ? -1 : 1));
            corners[i] = Flat(Vector3.Transform(new Vector3(corner, 0), toWorld));
        }
        // Animators that shrink an object to nothing take its area with it.
        float scale = MathF.Max(new Vector2(toWorld.M11, toWorld.M12).Length(), new Vector2(toWorld.M21, toWorld.M22).Length());
        _outline = new FlatShape(corners, _radius * scale);
        Box = _outline.Bounds();
        _place = Object.PlaceVersion;
        Version++;
    }
}
