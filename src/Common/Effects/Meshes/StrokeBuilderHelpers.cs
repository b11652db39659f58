namespace Utils.Meshes.Stroke;

/// <summary>Lines and larger copies of meshes that keep their form, made once. Behind its mesh a larger copy is an outline.</summary>
public static class StrokeBuilderHelpers
{
    /// <summary>Bands along all edges, somewhat longer than these.</summary>
    public static void CreateFromEdges(Mesh source, Mesh mesh, StrokeConfig config)
    {
        var builder = new LongBands(source) { config = config };
        builder.Build();
        builder.Bind(mesh);
        mesh.Triangles = MeshIndexer.Quads(0, mesh.Points.Length);
    }

    /// <summary>Grown along the normals, in one width everywhere. Flat meshes have none: for them there is CreateFromScale.</summary>
    public static void CreateFromTriangles(Mesh source, Mesh mesh, StrokeConfig config) =>
        Create(source, mesh, config, [.. source.Points.Zip(source.Normals, (point, normal) => point + normal * config.normalsWeight)]);

    /// <summary>Grown from the mesh's origin, farthest where it reaches farthest.</summary>
    public static void CreateFromScale(Mesh source, Mesh mesh, StrokeConfig config) =>
        Create(source, mesh, config, Array.ConvertAll(source.Points, point => point * (1 + config.normalsWeight)));

    private static void Create(Mesh source, Mesh mesh, StrokeConfig config, Vector3[] points)
    {
        (mesh.Points, mesh.Uv, mesh.Colors) = (points, new Vector2[points.Length], [.. Enumerable.Repeat(config.color0, points.Length)]);
        mesh.Triangles = points.Length == 0 ? [] : [.. source.Triangles];
    }

    private sealed class LongBands(Mesh source) : StrokeBuilder(source, verticesPerEdge: 4, indicesPerEdge: 0)
    {
        protected override void AddBand(Vector3 a, Vector3 outerA, Vector3 b, Vector3 outerB, Vector3 along)
        {
            var past = along * config.lengthWeight;
            Vertex(a - past, 0, 0, config.color0);
            Vertex(outerA, 0, 1, config.color1);
            Vertex(outerB, 1, 1, config.color1);
            Vertex(b + past, 1, 0, config.color0);
        }
    }
}
