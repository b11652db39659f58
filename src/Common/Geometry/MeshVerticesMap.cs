namespace Utils.Geometry;

/// <summary>The places of a mesh's vertices, each once.</summary>
public class MeshVerticesMap
{
    public readonly List<MeshVertex> vertices = [];
    public readonly MeshVertex[] verticesByOrigin;

    public MeshVerticesMap(Vector3[] vertices)
    {
        var byPlace = new Dictionary<Vector3, MeshVertex>();
        verticesByOrigin = new MeshVertex[vertices.Length];
        for (int i = 0; i < vertices.Length; i++)
        {
            if (byPlace.TryGetValue(vertices[i], out var merged))
                merged.count++;
            else
                this.vertices.Add(byPlace[vertices[i]] = merged = new MeshVertex(vertices[i], i));
            verticesByOrigin[i] = merged;
        }
    }

    /// <summary>Each face counts equally, whatever its size.</summary>
    public void CalcNormals(int[] indices)
    {
        foreach (var vertex in vertices)
            vertex.n = Vector3.Zero;
        for (int i = 0; i + 2 < indices.Length; i += 3)
        {
            var (a, b, c) = (verticesByOrigin[indices[i]], verticesByOrigin[indices[i + 1]], verticesByOrigin[indices[i + 2]]);
            var face = Calc.Normal(Vector3.Cross(b.p - a.p, c.p - a.p));
            a.n += face;
            b.n += face;
            c.n += face;
        }
        foreach (var vertex in vertices)
            vertex.n = Calc.Normal(vertex.n);
    }
}
