using QuarnGeometry;

namespace MetaGame.Tutorials;

public readonly record struct SplineTutorialHandArgs(QuarnSpline Spline, ISplineAmountSource? StartAmount);
