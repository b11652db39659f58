using QuarnGeometry;

namespace MiniGames.Games.Ship;

/// <summary>A river: its spline is where the wind blows, and its banks follow it.</summary>
public sealed class ShipCourse : Component
{
    [FromScene] private QuarnSpline _wind;
    [FromScene] private SceneObject _finish;
    [FromScene] private float _halfWidth = 6;

    /// <summary>So near to a bank the ship's middle is pushed back, and nearer than the second it never comes.</summary>
    [FromScene] private float _bankDistance = 3;
    [FromScene] private float _shipWidth = 1.3f;
    private BezierCurvesFilter _curves;
    private float _start;

    public float HalfWidth => _halfWidth;

    public QuarnSpline Wind => _wind;

    public List<ShipObstacle> Obstacles { get; private set; }

    public void Begin(Vector3 ship)
    {
        _curves = new BezierCurvesFilter([_wind]);
        _start = ship.Z;
        Obstacles = Object.FindAll<ShipObstacle>();
    }

    /// <summary>From 0 at the start to 1 at the arch.</summary>
    public float Progress(Vector3 ship) => Math.Clamp((ship.Z - _start) / (_finish.Position.Z - _start), 0, 1);

    /// <param name="bank">-1 at the left bank, 1 at the right one, 0 between them.</param>
    /// <returns>Where the wind blows there, in units.</returns>
    public Vector3 WindAt(Vector3 place, out float bank)
    {
        bank = 0;
        if (!_curves.Projection(place, out var nearest))
            return Vector3.UnitZ;
        var way = Calc.Normal(nearest.Tangent());
        var right = new Vector3(way.Z, 0, -way.X);
        float aside = Vector3.Dot(place - nearest.projection, right);
        float beyond = MathF.Abs(aside) - (_halfWidth - _bankDistance);
        if (beyond > 0)
            bank = MathF.CopySign(MathF.Min(beyond / (_bankDistance - _shipWidth), 1), aside);
        return way;
    }
}
