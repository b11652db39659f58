using QuarnGeometry;

namespace RodIroze.Games.Hide;

public sealed class FireflyPaths : Component
{
    [FromScene] private QuarnSpline[] _fireflyPathes = [];

    public SplinePath[] Paths { get; private set; } = [];

    protected override void OnCreated() => Paths = [.. _fireflyPathes.Select(spline => new SplinePath(spline))];
}
