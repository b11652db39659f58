using QuarnGeometry.Core;

namespace QuarnGeometry;

/// <summary>An area within splines. Splines that move later count only after a refresh.</summary>
public class QuarnSplinesPoly : Component
{
    private BezierCurve[]? _curves;

    /// <summary>All splines at and below this object.</summary>
    [FromScene] public bool useChildren;
    [FromScene] public QuarnSpline[] splines = [];

    private BezierCurve[] Curves
    {
        get
        {
            if (_curves == null)
                RefreshCurves();
            return _curves!;
        }
    }

    /// <param name="inverseTransform">From now on points are given in its space, not in the world's.</param>
    public void RefreshCurves(SceneObject? inverseTransform = null)
    {
        if (useChildren)
            splines = [.. Object.FindAll<QuarnSpline>()];
        var filter = new BezierCurvesFilter(splines);
        if (inverseTransform != null)
            filter.InversTransorm(inverseTransform);
        _curves = [.. filter.curves];
    }

    /// <summary>Seen from above.</summary>
    public bool IsPointInside(Vector3 position) => QuarnPolyHelper.IsPointInside(Curves, position);

    /// <summary>Seen from the front.</summary>
    public bool IsPointInsideY(Vector3 position) => QuarnPolyHelper.IsPointInsideY(Curves, position);
}
