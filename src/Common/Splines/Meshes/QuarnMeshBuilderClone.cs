using Quarn.Core;
using QuarnGeometry.Core;

namespace QuarnGeometry.SplineMesh;

/// <summary>Copies of models along each curve, whose size and turn change on the way.</summary>
public sealed class QuarnMeshBuilderClone : QuarnMeshBuilderBase
{
    private static readonly Ease s_none = new(static _ => 0);

    [FromScene] public Model[] profile = [];
    [FromScene] public Ease scale = new(static _ => 1);
    [FromScene] public RangeFloat randomizeScale = new(0.9f, 1.1f);
    [FromScene] public Ease rotationX = s_none;
    [FromScene] public RangeFloat randomizeRotationX = new(-20, 20);
    [FromScene] public Ease rotationY = s_none;
    [FromScene] public RangeFloat randomizeRotationY = new(-20, 20);
    [FromScene] public Ease rotationZ = s_none;
    [FromScene] public RangeFloat randomizeRotationZ = new(-20, 20);
    [FromScene] public float frequency = 0.25f;
    [FromScene] public float offset;

    public override void Build(List<BezierCurve> curves, SceneObject rootTransform, List<Mesh> mesh)
    {
        var full = curves.ConvertAll(_ => new QuarnMeshBroker());
        foreach (var (i, u) in CurveSteps.Steps(curves.Count, offset, frequency))
        {
            var angles = new Vector3(rotationX.At(u) + randomizeRotationX.Random(), rotationY.At(u) + randomizeRotationY.Random(), rotationZ.At(u) + randomizeRotationZ.Random());
            foreach (var model in profile)
                full[i].Add(model, scale.At(u) * randomizeScale.Random(), Calc.FromAngles(angles) * Calc.Look(curves[i].Tangent(u), upVector), curves[i].Position(u), rootTransform);
        }
        mesh.AddRange(full.Select(copies => copies.ToMesh()));
    }
}
