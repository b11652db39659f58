using QuarnGeometry.Core.MeshBuilders;

namespace QuarnGeometry;

/// <summary>Ground in small cells, cut to what splines enclose.</summary>
public sealed class QuarnSplineMeshGrid : SplineMeshBase
{
    [FromScene] public float sizeX = 0.1f;
    [FromScene] public float sizeZ = 0.1f;
    [FromScene] public bool cutWithSplines;

    /// <summary>In the model's own space.</summary>
    [FromScene] public Bounds bounds;
    [FromScene] public SceneObject splinesRoot;

    public override void BuildMesh(Mesh mesh) => new SplinesGridBuilderXZ { sizeX = sizeX, sizeZ = sizeZ, cutWithSplines = cutWithSplines }
        .BuildsMesh([.. new BezierCurvesFilter(splinesRoot.FindAll<QuarnSpline>()).curves], bounds, mesh, meshFilter.Object);
}
