using Quarn.Core;
using QuarnGeometry.Core;

namespace QuarnGeometry;

/// <summary>Copies of models along a spline, as one mesh: a fence, a hedge, stones beside a path. They stand on the ground: for a flat scene lay flat ones down with `turn: [90, 0, 0]`.</summary>
public sealed class QuarnSplineCloneMesh : SplineMeshBase
{
    [FromScene] public Model[] profile = [];
    [FromScene] public RangeFloat scale = new(0.9f, 1.3f);
    [FromScene] public RangeFloat rotationX = new(-15, -15);
    [FromScene] public RangeFloat rotationY = new(-15, -15);
    [FromScene] public RangeFloat rotationZ = new(-15, -15);

    /// <summary>From one copy to the next, as a share of a segment.</summary>
    [FromScene] public float frequency = 0.25f;

    /// <summary>Of the first copy.</summary>
    [FromScene] public float offset;
    [FromScene] public QuarnSpline spline;

    public override void BuildMesh(Mesh mesh)
    {
        var full = new QuarnMeshBroker();
        var curves = new BezierCurvesFilter([spline]).curves;
        foreach (var model in profile)
            foreach (var (i, u) in CurveSteps.Steps(curves.Count, offset, frequency))
            {
                var turn = Calc.FromAngles(new Vector3(rotationX.Random(), rotationY.Random(), rotationZ.Random()));
                full.Add(model, scale.Random(), turn * Calc.Look(curves[i].Tangent(u), upVector), curves[i].Position(u), meshFilter.Object);
            }
        full.ToMesh(mesh);
    }
}
