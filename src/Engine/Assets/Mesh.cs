namespace Engine;

/// <summary>Triangles in space. Set arrays as a whole, or call Changed after writing into them. By the name of a picture: cut in its shape.</summary>
public class Mesh : Asset
{
    static Mesh() => Assets.Reader<Mesh>(Cutout.Find);

    private Vector3[] _points = [];
    private Bounds? _bounds;

    public Vector3[] Points
    {
        get => _points;
        set
        {
            _points = value;
            Changed();
        }
    }

    public Vector3[] Normals { get; set => (field, Version) = (value, Version + 1); } = [];

    public Color[] Colors { get; set => (field, Version) = (value, Version + 1); } = [];

    public Vector2[] Uv { get; set => (field, Version) = (value, Version + 1); } = [];

    public Vector2[] Uv2 { get; set => (field, Version) = (value, Version + 1); } = [];

    /// <summary>Three places in Points for each.</summary>
    public int[] Triangles { get; set => (field, Version) = (value, Version + 1); } = [];

    /// <summary>Where in Triangles each of its parts begins, since each shows a material of its own; empty: all is one part.</summary>
    public int[] Parts { get; set; } = [];

    public Bounds Bounds
    {
        get
        {
            if (_bounds is { } known)
                return known;
            var bounds = new Bounds(_points.Length > 0 ? _points[0] : Vector3.Zero, Vector3.Zero);
            foreach (var point in _points)
                bounds = bounds.With(point);
            _bounds = bounds;
            return bounds;
        }
    }

    /// <summary>Grows with every change.</summary>
    internal int Version { get; private set; }

    public void Changed()
    {
        Version++;
        _bounds = null;
    }

    internal Mesh Copy() => new()
    {
        Points = [.. Points], Normals = [.. Normals], Colors = [.. Colors], Uv = [.. Uv], Uv2 = [.. Uv2], Triangles = [.. Triangles], Parts = Parts,
    };
}
