using QuarnGeometry.Core;

namespace QuarnGeometry.SplineMesh;

/// <summary>Makes meshes of curves, for <see cref="QuarnSplineMeshes"/>.</summary>
public abstract class QuarnMeshBuilderBase : Component
{
    /// <summary>Off the ground. In a flat scene this is towards the camera: [0, 0, -1].</summary>
    [FromScene] protected Vector3 upVector = Vector3.UnitY;

    public abstract void Build(List<BezierCurve> curves, SceneObject rootTransform, List<Mesh> mesh);
}
