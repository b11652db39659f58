namespace Utils.Meshes.Stroke;

public sealed class StrokeConfig
{
    /// <summary>How far a band reaches past the ends of its edge.</summary>
    [FromScene] public float lengthWeight = 0.02f;

    /// <summary>How far it reaches out along the normals.</summary>
    [FromScene] public float normalsWeight = 0.02f;

    /// <summary>At the edge, and outside.</summary>
    [FromScene] public Color color0 = Color.White, color1 = Color.White;

    /// <summary>Only where the mesh ends.</summary>
    [FromScene] public bool onlyRim;
}

/// <summary>Puts a thin band along every edge of a mesh's triangles. It reaches out along the normals, or from one triangle into the next where a mesh has none, as flat ones.</summary>
public abstract class StrokeBuilder(Mesh source, int verticesPerEdge, int indicesPerEdge)
{
    private readonly MeshVertexBuffer _buffer = new(verticesPerEdge * source.Triangles.Length);
    private readonly MeshIndexBuffer _indices = new(indicesPerEdge * source.Triangles.Length);

    public StrokeConfig config = new();

    public void UpdateSource(Mesh mesh) => source = mesh;

    public void Build()
    {
        _buffer.Clear();
        _indices.Clear();
        var sides = config.onlyRim ? CountSides() : null;
        for (int i = 0; i < source.Triangles.Length; i += 3)
        {
            var (a, b, c) = (source.Triangles[i], source.Triangles[i + 1], source.Triangles[i + 2]);
            AddSide(a, b, c);
            AddSide(b, c, a);
            AddSide(c, a, b);
        }

        void AddSide(int first, int second, int opposite)
        {
            if (sides == null || sides[Side(first, second)] == 1)
                AddBand(first, second, opposite);
        }
    }

    public void Bind(Mesh mesh) => _buffer.Bind(mesh, _indices);

    /// <param name="along">The edge's direction.</param>
    protected abstract void AddBand(Vector3 a, Vector3 outerA, Vector3 b, Vector3 outerB, Vector3 along);

    protected void Vertex(Vector3 position, float u, float v, Color color) => _buffer.Vertex(position, new Vector2(u, v), color);

    /// <param name="corners">Counted from the last so many points.</param>
    protected void Triangles(params ReadOnlySpan<int> corners)
    {
        foreach (int corner in corners)
            _indices.Add(_buffer.count - verticesPerEdge + corner);
    }

    private static (int, int) Side(int first, int second) => (Math.Min(first, second), Math.Max(first, second));

    // Two triangles share each side inside the mesh.
    private Dictionary<(int, int), int> CountSides() => source.Triangles.Chunk(3)
        .SelectMany(corners => new[] { Side(corners[0], corners[1]), Side(corners[1], corners[2]), Side(corners[2], corners[0]) })
        .CountBy(side => side).ToDictionary();

    private void AddBand(int first, int second, int opposite)
    {
        Vector3 a = source.Points[first], b = source.Points[second];
        bool hasNormals = source.Normals.Length > 0;
        var away = hasNormals ? default : Face.Out(a, b, source.Points[opposite]);
        AddBand(a, Outer(first), b, Outer(second), Calc.Normal(b - a));

        Vector3 Outer(int point) => source.Points[point] + (hasNormals ? source.Normals[point] : away) * config.normalsWeight;
    }
}

/// <summary>Bands as long as their edges.</summary>
public sealed class StrokeBuilderEdges(Mesh source) : StrokeBuilder(source, verticesPerEdge: 4, indicesPerEdge: 6)
{
    protected override void AddBand(Vector3 a, Vector3 outerA, Vector3 b, Vector3 outerB, Vector3 along)
    {
        Vertex(a, 0, 0, config.color0);
        Vertex(outerA, 0, 1, config.color1);
        Vertex(outerB, 1, 1, config.color1);
        Vertex(b, 1, 0, config.color0);
        Triangles(0, 1, 2, 0, 2, 3);
    }
}

/// <summary>Bands that also fade out past the ends of their edges.</summary>
public sealed class StrokeBuilderTrapezium(Mesh source) : StrokeBuilder(source, verticesPerEdge: 6, indicesPerEdge: 12)
{
    protected override void AddBand(Vector3 a, Vector3 outerA, Vector3 b, Vector3 outerB, Vector3 along)
    {
        var past = along * config.lengthWeight;
        Vertex(a - past, 0, 0, config.color1);
        Vertex(outerA, 0, 1, config.color1);
        Vertex(outerB, 1, 1, config.color1);
        Vertex(b + past, 1, 0, config.color1);
        Vertex(b, 0.8f, 0, config.color0);
        Vertex(a, 0.2f, 0, config.color0);
        Triangles(0, 1, 5, 5, 1, 2, 5, 2, 4, 4, 2, 3);
    }
}
