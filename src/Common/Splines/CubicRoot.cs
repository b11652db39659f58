namespace QuarnGeometry.Core;

/// <summary>With `im` above 0 only t0 is real. A root that doesn't exist is not finite.</summary>
public readonly record struct CubicRoot(float t0, float t1, float t2, float im);
