using QuarnGeometry;
using QuarnGeometry.Core;

namespace Zuraverov.Childroom.SubGames.SubGameRailway;

/// <summary>Rails. Whatever runs on them stands so far behind the amount as it says itself.</summary>
public sealed class RailwayPath : Component
{
    private PolyLength<QuarnSplinePointInfo> _splineLength;

    [FromScene] public QuarnSpline spline;
    [FromScene] public float offset;

    /// <summary>How far the train has come; an animation drives it.</summary>
    [FromScene] public float amount;

    /// <summary>All amounts are shares of a lap, not units.</summary>
    [FromScene] public bool normalizedAmount;
    [FromScene] public int detail = 10;

    public float GetAmount(float value) => normalizedAmount ? value * _splineLength.length : value;

    /// <summary>Puts it on the rails. A paper engine looks to the left, so its left side leads.</summary>
    public void UpdateAnimator(RailwayPathAnimator animator)
    {
        var point = _splineLength.GetPoint(GetAmount(amount + animator.offset + offset));
        animator.Object.Angles = new Vector3(0, float.RadiansToDegrees(MathF.Atan2(point.tangent.Z, -point.tangent.X)), 0);
        animator.Object.Position = point.position;
    }

    protected override void OnCreated()
    {
        var line = new QuarnSplineGeometry();
        spline.CopyToWorld(line);
        line.detail = detail;
        _splineLength = line.Measure();
        _splineLength.loop = line.loop;
    }
}
