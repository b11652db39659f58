namespace QuarnGeometry.Core.MeshBuilders;

public sealed class QuarnMeshTriangle<TVertex, TTriangle>
{
    public readonly QuarnMeshVertex<TVertex, TTriangle>[] vertices;
    public TTriangle? data;

    public QuarnMeshTriangle(QuarnMeshVertex<TVertex, TTriangle> a, QuarnMeshVertex<TVertex, TTriangle> b, QuarnMeshVertex<TVertex, TTriangle> c)
    {
        vertices = [a, b, c];
        foreach (var vertex in vertices)
            vertex.triangles.Add(this);
    }
}
