namespace QuarnGeometry.Core;

/// <summary>Where the curve heads at a point.</summary>
public enum QuarnSplinePointType
{
    None,

    /// <summary>Straight to its neighbours. Wants them more than one unit apart.</summary>
    Line,

    /// <summary>Smoothly from one neighbour to the other.</summary>
    Spline,

    /// <summary>Along `nextDirection`, on both sides.</summary>
    SymmetryBezier,

    /// <summary>Along `nextDirection` and `prevDirection`.</summary>
    FreeBezier,
}
