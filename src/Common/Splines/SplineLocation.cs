namespace QuarnGeometry.Core;

/// <summary>A place on a spline: the segment, and 0 to 1 within it.</summary>
public record struct SplineLocation(int index, float u);
