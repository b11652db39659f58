using Quarn.Core;
using QuarnGeometry;
using QuarnGeometry.Core;

namespace MetaGame.Tutorials;

/// <summary>Follows a line from where the child has come to its end.</summary>
public sealed class SplineTutorialHand : MovingTutorialHand, IFactoryInit<SplineTutorialHandArgs>
{
    /// <summary>Straight to the end.</summary>
    [FromScene] private bool _linear;
    /// <summary>Round the end of a line that the child follows. A line that only shows how has no goal.</summary>
    [FromScene] private HintHalo _light;
    [FromScene] private float _lightRadius = 1.3f;
    private PolyLength<Vector3>? _splineLength;
    private ISplineAmountSource? _startAmount;

    public void Init(SplineTutorialHandArgs args)
    {
        _startAmount = args.StartAmount;
        var geometry = new QuarnSplineGeometry();
        args.Spline.CopyToWorld(geometry);
        var vertices = new List<Vector3>();
        geometry.GetDrawVertices(vertices, geometry.detail);
        _splineLength = new PolyLength<Vector3>(vertices, Vector3.Distance, Vector3.Lerp);
        _light.Fit(_lightRadius);
        _light.Object.Active = args.StartAmount != null;
        Show();
        Follow();
    }

    // While it fades it goes on.
    protected override float? Follow()
    {
        if (_splineLength == null)
            return null;
        float whole = _splineLength.length, start = whole * (_startAmount?.SplineAmount ?? 0);
        Vector3 from = _splineLength.GetPoint(start), to = _splineLength.GetPoint(whole);
        Object.Position = PlaceOf(_linear ? Vector3.Lerp(from, to, DragAmount) : _splineLength.GetPoint(start + DragAmount * (whole - start)));
        _light.Object.Position = PlaceOf(to);
        return _linear ? Vector3.Distance(from, to) : whole - start;
    }
}
