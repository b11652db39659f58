namespace QuarnGeometry;

/// <summary>Knows how far along a spline something is, from 0 to 1.</summary>
public interface ISplineAmountSource
{
    float SplineAmount { get; }
}
