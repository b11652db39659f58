namespace Utils.Meshes;

public static class MeshIndexer
{
    /// <summary>The triangles between points that stand row by row.</summary>
    public static int[] Grid(int rows, int columns) => [.. Enumerable.Range(0, (rows - 1) * columns)
        .Where(point => point % columns < columns - 1)
        .SelectMany(point => new[] { point, point + 1, point + columns, point + columns, point + 1, point + columns + 1 })];
}
