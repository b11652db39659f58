using System.Runtime.InteropServices;

namespace Quarn.Game.LearnWrite;

/// <summary>The corners of a mesh that is made anew every frame.</summary>
public class SplineMeshCache
{
    private readonly List<Vector3> _vertices = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<Color> _colors = [];
    private readonly List<int> _triangles = [];

    public void AddVertex(SpriteMeshVertex vertex)
    {
        _vertices.Add(vertex.position);
        _uvs.Add(vertex.uv);
        _colors.Add(vertex.color);
    }

    /// <summary>The vertices stand in rows.</summary>
    public void BuildGridIndices(int columnsCount, int rowsCount)
    {
        for (int row = 0; row < rowsCount - 1; row++)
        {
            for (int column = 0; column < columnsCount - 1; column++)
            {
                int here = row * columnsCount + column, next = here + columnsCount;
                _triangles.AddRange((ReadOnlySpan<int>)[here, next + 1, here + 1, here, next, next + 1]);
            }
        }
    }

    public void Clear()
    {
        _vertices.Clear();
        _uvs.Clear();
        _colors.Clear();
        _triangles.Clear();
    }

    public void Apply(Mesh mesh)
    {
        // A stroke at rest costs the drawing context nothing.
        if (Same(_vertices, mesh.Points) && Same(_uvs, mesh.Uv) && Same(_colors, mesh.Colors) && Same(_triangles, mesh.Triangles))
            return;
        mesh.Points = Fill(_vertices, mesh.Points);
        mesh.Uv = Fill(_uvs, mesh.Uv);
        mesh.Colors = Fill(_colors, mesh.Colors);
        mesh.Triangles = Fill(_triangles, mesh.Triangles);
    }

    private static bool Same<T>(List<T> now, T[] before) where T : IEquatable<T> => CollectionsMarshal.AsSpan(now).SequenceEqual(before);

    private static T[] Fill<T>(List<T> from, T[] into)
    {
        if (into.Length != from.Count)
            return [.. from];
        from.CopyTo(into);
        return into;
    }
}
