namespace Velko.Shapes.MeshBuilders;

/// <summary>Puts flat shapes together into one mesh. Triangles run counter-clockwise, x to the right and y up.</summary>
public sealed class MeshBuilder
{
    private readonly List<Vector3> _vertices = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<Color> _colors = [];
    private readonly List<int> _indices = [];
    private int _baseIndex;

    public Color color = Color.White;

    /// <summary>Moves each point.</summary>
    public Func<Vector3, Vector3> vertexFunc = static point => point;

    /// <summary>Colours each moved point.</summary>
    public Func<Vector3, Color, Color> colorFunc = static (_, color) => color;

    /// <summary>Where on the texture each moved point lies.</summary>
    public Func<Vector3, Vector2, Vector2> uvFunc = static (_, uv) => uv;

    /// <summary>A rectangle of so many cells.</summary>
    public void Plane(Bounds bounds, int countX, int countY)
    {
        _baseIndex = _vertices.Count;
        var (min, size) = (bounds.Center - bounds.Size / 2, bounds.Size);
        for (int y = 0; y <= countY; y++)
            for (int x = 0; x <= countX; x++)
            {
                var uv = new Vector2((float)x / countX, (float)y / countY);
                Add(new Vector3(min.X + size.X * uv.X, min.Y + size.Y * uv.Y, 0), uv);
            }
        int row = countX + 1;
        for (int y = 0; y < countY; y++)
            for (int x = 0; x < countX; x++)
                AddCell(y * row + x, 1, row);
    }

    /// <summary>A ring. `r`: to the middle of its band.</summary>
    public void Ellipse(Vector3 center, Vector2 r, Vector2 thickness, int segmentsCount) =>
        AddBands(segmentsCount, [r - thickness / 2, r + thickness / 2], (radius, angle, band, along) => Add(On(center, radius, angle), new Vector2(band, along)));

    /// <summary>A ring whose edges fade out over that share of its band.</summary>
    public void Ellipse(Vector3 center, Vector2 r, Vector2 thickness, float smooth, int segmentsCount)
    {
        var solid = thickness * (1 - smooth) / 2;
        float[] across = [0, smooth / 2, 1 - smooth / 2, 1];
        AddBands(segmentsCount, [r - thickness / 2, r - solid, r + solid, r + thickness / 2], (radius, angle, band, along) =>
        {
            _vertices.Add(On(center, radius, angle));
            _uvs.Add(new Vector2(along, across[band]));
            _colors.Add(band is 0 or 3 ? color.With(0) : color);
        });
    }

    /// <summary>A band along a closed line. Its texture repeats so many times.</summary>
    public void Poly(Vector2[] vertices, float thickness, int tilesCount)
    {
        _baseIndex = _vertices.Count;
        int count = vertices.Length;
        float whole = Enumerable.Range(0, count).Sum(i => Vector2.Distance(vertices[i], vertices[(i + 1) % count]));
        float walked = 0;
        for (int i = 0; i <= count; i++)
        {
            var (before, here, after) = (vertices[(i + count - 1) % count], vertices[i % count], vertices[(i + 1) % count]);
            var side = Unit(VectorExtensionsS.Rotate90ccw(Unit(here - before) + Unit(after - here))) * thickness / 2;
            Add(new Vector3(here + side, 0), new Vector2(0, walked * tilesCount / whole));
            Add(new Vector3(here - side, 0), new Vector2(1, walked * tilesCount / whole));
            walked += Vector2.Distance(here, after);
            if (i < count)
                AddCell(2 * i, 1, 2);
        }
    }

    public void Bind(Mesh mesh)
    {
        mesh.Points = [.. _vertices];
        mesh.Uv = [.. _uvs];
        mesh.Colors = [.. _colors];
        mesh.Triangles = [.. _indices];
    }

    private static Vector3 On(Vector3 center, Vector2 radius, float angle) =>
        center + new Vector3(radius.X * MathF.Cos(angle), radius.Y * MathF.Sin(angle), 0);

    private static Vector2 Unit(Vector2 way) => way.Length() <= 1e-5f ? Vector2.Zero : Vector2.Normalize(way);

    private void AddBands(int segments, Vector2[] radii, Action<Vector2, float, int, float> add)
    {
        _baseIndex = _vertices.Count;
        for (int i = 0; i <= segments; i++)
            for (int band = 0; band < radii.Length; band++)
                // The last points are the first ones, so that the ring has no seam.
                add(radii[band], i == segments ? 0 : i * 2 * MathF.PI / segments, band, (float)i / segments);
        for (int band = 0; band + 1 < radii.Length; band++)
            for (int i = 0; i < segments; i++)
                AddCell(radii.Length * i + band, 1, radii.Length);
    }

    private void Add(Vector3 point, Vector2 uv)
    {
        var moved = vertexFunc(point);
        _vertices.Add(moved);
        _uvs.Add(uvFunc(moved, uv));
        _colors.Add(colorFunc(moved, color));
    }

    private void AddCell(int first, int beside, int above)
    {
        int i = _baseIndex + first;
        _indices.AddRange([i, i + beside, i + above + beside, i, i + above + beside, i + above]);
    }
}
