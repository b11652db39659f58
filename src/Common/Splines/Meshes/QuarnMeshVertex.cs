namespace QuarnGeometry.Core.MeshBuilders;

public sealed class QuarnMeshVertex<TVertex, TTriangle>(Vector3 position, Vector2 uv)
{
    public readonly List<QuarnMeshTriangle<TVertex, TTriangle>> triangles = [];
    public Vector3 position = position;
    public Vector3 normal;
    public Vector2 uv = uv;
    public TVertex? data;

    /// <summary>Its place in the written mesh.</summary>
    internal int index;
}
