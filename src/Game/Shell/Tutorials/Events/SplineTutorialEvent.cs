using QuarnGeometry;

namespace Metagame.Tutorials.Events;

/// <summary>A hand follows a line.</summary>
/// <param name="StartAmount">Where on the line the child has come; none when the line only shows how, and has no goal.</param>
public sealed record SplineTutorialEvent(QuarnSpline Spline, ISplineAmountSource? StartAmount = null);
