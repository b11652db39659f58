namespace QuarnGeometry.Core.MeshBuilders;

/// <summary>A mesh to work on: vertices know their triangles, and both carry whatever their builder wants to remember.</summary>
public sealed class QuarnMesh<TVertex, TTriangle>
{
    public readonly List<QuarnMeshVertex<TVertex, TTriangle>> vertices = [];
    public readonly List<QuarnMeshTriangle<TVertex, TTriangle>> triangles = [];

    /// <summary>Cells of one unit, to be bent into any shape.</summary>
    public void CreateDummyGrid(int countX, int countY) => CreateGrid(countX, countY, static (column, row) => new Vector3(column, row, 0));

    /// <summary>On the ground, over the whole box.</summary>
    public void CreateGridXZ(Bounds bounds, float sizeX, float sizeZ)
    {
        int countX = (int)MathF.Round(bounds.Size.X / sizeX), countZ = (int)MathF.Round(bounds.Size.Z / sizeZ);
        CreateGrid(countX, countZ, (column, row) =>
            new Vector3(bounds.Min.X + bounds.Size.X * column / Math.Max(countX, 1), 0, bounds.Min.Z + bounds.Size.Z * row / Math.Max(countZ, 1)));
    }

    public void ToMesh(Mesh mesh)
    {
        for (int i = 0; i < vertices.Count; i++)
            vertices[i].index = i;
        mesh.Points = [.. vertices.Select(vertex => vertex.position)];
        mesh.Normals = [.. vertices.Select(vertex => vertex.normal)];
        mesh.Uv = [.. vertices.Select(vertex => vertex.uv)];
        mesh.Triangles = [.. triangles.SelectMany(triangle => triangle.vertices).Select(vertex => vertex.index)];
    }

    private void CreateGrid(int countX, int countY, Func<int, int, Vector3> place)
    {
        vertices.Clear();
        triangles.Clear();
        for (int row = 0; row <= countY; row++)
            for (int column = 0; column <= countX; column++)
                vertices.Add(new QuarnMeshVertex<TVertex, TTriangle>(place(column, row), new Vector2(column, row)));
        for (int row = 0; row < countY; row++)
            for (int column = 0; column < countX; column++)
            {
                int first = row * (countX + 1) + column, above = first + countX + 1;
                Add(first, above + 1, first + 1);
                Add(first, above, above + 1);
            }
    }

    private void Add(int a, int b, int c) => triangles.Add(new QuarnMeshTriangle<TVertex, TTriangle>(vertices[a], vertices[b], vertices[c]));
}
