namespace Utils.Meshes;

public static class MeshIndexer
{
    /// <summary>The triangles between points that stand row by row.</summary>
    public static int[] Grid(int rows, int columns) => [.. Enumerable.Range(0, (rows - 1) * columns)
        .Where(point => point % columns < columns - 1)
        .SelectMany(point => new[] { point, point + 1, point + columns, point + columns, point + 1, point + columns + 1 })];

    /// <summary>Two triangles for each four points that stand around a quad.</summary>
    /// <param name="vi">The first point.</param>
    /// <param name="count">Of points.</param>
    public static int[] Quads(int vi, int count) => [.. Enumerable.Range(0, count / 4)
        .SelectMany(quad => new[] { 0, 1, 2, 0, 2, 3 }, (quad, corner) => vi + quad * 4 + corner)];

    /// <summary>The triangles from a point in the middle to all that stand around it.</summary>
    /// <param name="vi">The middle. The others follow it.</param>
    public static int[] Fan(int vi, int segments) => [.. Enumerable.Range(0, segments)
        .SelectMany(i => new[] { vi, vi + 1 + i, vi + 1 + (i + 1) % segments })];
}
