using Quarn.Core.Collections;
using QuarnGeometry;

namespace RodIroze.Games.StarsFigures;

/// <summary>All curves at and below its object, handed out in turn. Every start of the scene mixes them anew.</summary>
public class Pathes : Component
{
    private RingQueue<SplinePath> _pathes;

    /// <summary>None when there is no curve.</summary>
    public SplinePath? Dequeue() => _pathes.Dequeue();

    protected override void OnCreated() =>
        _pathes = new RingQueue<SplinePath>(Object.FindAll<QuarnSpline>().ShuffleElements().Select(spline => new SplinePath(spline)));
}
