using QuarnGeometry.Core;
using QuarnGeometry.Core.MeshBuilders;

namespace QuarnGeometry.SplineMesh;

/// <summary>A profile, itself a spline round the middle of the world, drawn along each curve: a gutter, a slide.</summary>
public sealed class QuarnMeshBuilderMorph : QuarnMeshBuilderBase
{
    [FromScene] public int profileDetail = 8;
    [FromScene] public int pathDetail = 8;
    [FromScene] public QuarnSpline profile;

    public override void Build(List<BezierCurve> curves, SceneObject rootTransform, List<Mesh> mesh) =>
        new SplinesMorphBuilder { pathDetail = pathDetail, profileDetail = profileDetail, upVector = upVector, inverseTransform = rootTransform }
            .Build(new BezierCurvesFilter([profile]).curves, curves, mesh);
}
