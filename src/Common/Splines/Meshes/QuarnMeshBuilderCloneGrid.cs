using Quarn.Core;
using QuarnGeometry.Core;

namespace QuarnGeometry.SplineMesh;

/// <summary>Copies of models in rows all over the ground that the curves enclose: a wood, a field.</summary>
public sealed class QuarnMeshBuilderCloneGrid : QuarnMeshBuilderBase
{
    [FromScene] public Model[] profile = [];
    [FromScene] public RangeFloat randomizeScale = new(0.9f, 1.1f);
    [FromScene] public RangeFloat randomizeRotationX = new(-20, 20);
    [FromScene] public RangeFloat randomizeRotationY = new(-20, 20);
    [FromScene] public RangeFloat randomizeRotationZ = new(-20, 20);
    [FromScene] public RangeFloat randomizePositionX = new(-20, 20);
    [FromScene] public RangeFloat randomizePositionY = new(-20, 20);
    [FromScene] public float gridSizeX = 20;
    [FromScene] public float gridSizeY = 20;

    public override void Build(List<BezierCurve> curves, SceneObject rootTransform, List<Mesh> mesh)
    {
        var box = new BezierCurvesFilter(curves).GetBounds();
        int columns = (int)MathF.Round(box.Size.X / gridSizeX), rows = (int)MathF.Round(box.Size.Z / gridSizeY);
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                var place = new Vector3(box.Min.X + box.Size.X * column / Math.Max(columns - 1, 1), box.Center.Y, box.Min.Z + box.Size.Z * row / Math.Max(rows - 1, 1));
                if (!QuarnPolyHelper.IsPointInside([.. curves], place))
                    continue;
                var full = new QuarnMeshBroker();
                foreach (var model in profile)
                {
                    var shift = new Vector3(randomizePositionX.Random(), 0, randomizePositionY.Random());
                    var turn = Calc.FromAngles(new Vector3(randomizeRotationX.Random(), randomizeRotationY.Random(), randomizeRotationZ.Random()));
                    full.Add(model, randomizeScale.Random(), turn, place + shift, rootTransform);
                }
                mesh.Add(full.ToMesh());
            }
    }
}
