using Quarn.Core;
using QuarnGeometry;
using QuarnGeometry.Core;

namespace MetaGame.Tutorials;

/// <summary>Follows a line from where the child has come to its end.</summary>
public sealed class SplineTutorialHand : MovingTutorialHand, IFactoryInit<SplineTutorialHandArgs>
{
    /// <summary>Straight to the end.</summary>
    [FromScene] private bool _linear;
    /// <summary>The line stays bright while the rest is dimmed.</summary>
    [FromScene] private HintHalo _light;
    [FromScene] private float _lightMargin = 1.5f;
    private PolyLength<Vector3>? _splineLength;
    private ISplineAmountSource? _startAmount;
    private Bounds _bounds;

    public void Init(SplineTutorialHandArgs args)
    {
        _startAmount = args.StartAmount;
        var geometry = new QuarnSplineGeometry();
        args.Spline.CopyToWorld(geometry);
        var vertices = new List<Vector3>();
        geometry.GetDrawVertices(vertices, geometry.detail);
        _splineLength = new PolyLength<Vector3>(vertices, Vector3.Distance, Vector3.Lerp);
        _bounds = vertices.Aggregate(new Bounds(vertices[0], Vector3.Zero), (bounds, vertex) => bounds.With(vertex));
        _light.Fit(_bounds.Size.Length() / 2 + _lightMargin);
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
        _light.Object.Position = PlaceOf(_bounds.Center);
        return _linear ? Vector3.Distance(from, to) : whole - start;
    }
}
