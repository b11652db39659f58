using QuarnGeometry;

namespace Metagame.Tutorials.Events;

/// <summary>A hand follows a line.</summary>
/// <param name="StartAmount">Where on the line it begins; none means its start.</param>
public sealed record SplineTutorialEvent(QuarnSpline Spline, ISplineAmountSource? StartAmount = null);
