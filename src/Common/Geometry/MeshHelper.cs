namespace Utils.Geometry;

public static class MeshHelper
{
    /// <summary>Smooth ones, also across seams, where a mesh has several vertices in one place.</summary>
    public static Vector3[] CalcNormals(Vector3[] vertices, int[] indices)
    {
        var map = new MeshVerticesMap(vertices);
        map.CalcNormals(indices);
        return [.. map.verticesByOrigin.Select(vertex => vertex.n)];
    }
}
