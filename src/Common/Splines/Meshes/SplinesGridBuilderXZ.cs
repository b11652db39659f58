namespace QuarnGeometry.Core.MeshBuilders;

public sealed class SplinesGridBuilderXZ
{
    public float sizeX = 0.1f;
    public float sizeZ = 0.1f;

    /// <summary>Leaves out the cells that lie wholly outside.</summary>
    public bool cutWithSplines;

    public void BuildsMesh(BezierCurve[] curves, Bounds gridBounds, Mesh mesh, SceneObject transform)
    {
        var grid = new QuarnMesh<ContourStatus, ContourStatus>();
        grid.CreateGridXZ(gridBounds, sizeX, sizeZ);
        if (cutWithSplines)
        {
            foreach (var vertex in grid.vertices)
                vertex.data = QuarnPolyHelper.IsPointInside(curves, Vector3.Transform(vertex.position, transform.ToWorld)) ? ContourStatus.Inside : ContourStatus.Outside;
            foreach (var triangle in grid.triangles)
                triangle.data = triangle.vertices.Aggregate(ContourStatus.None, (all, vertex) => all | vertex.data);
            grid.triangles.RemoveAll(triangle => triangle.data == ContourStatus.Outside);
            grid.vertices.RemoveAll(vertex => vertex.triangles.TrueForAll(triangle => triangle.data == ContourStatus.Outside));
        }
        grid.ToMesh(mesh);
    }
}
