namespace QuarnGeometry.Core;

/// <summary>Between two points of the types None and Line it is exactly straight, and an amount runs evenly along it.</summary>
public class QuarnSplineGeometryLegacy : QuarnSplineGeometry
{
    public override Vector3 GetFrontTangent(int index) => Tangent(index, 1);

    public override Vector3 GetBackTangent(int index) => Tangent(index, -1);

    protected override Vector3 Direction(int index, int side) =>
        GetPoint(index).type is QuarnSplinePointType.None or QuarnSplinePointType.Line ? Vector3.Zero : base.Direction(index, side);

    private Vector3 Tangent(int index, int side) => GetPoint(index).type == QuarnSplinePointType.Line
        ? Calc.Normal(GetPoint(index + side).position - GetPoint(index).position)
        : Direction(index, side);
}
