using QuarnGeometry.Core;

namespace MiniGames.Games.Suitcase.Magnets;

/// <summary>Covers a share of a way in one step, up to a speed.</summary>
public readonly record struct MagnetVelocityConfig(float hardness, float limit)
{
    public Vector3 CalcVelocity(Vector3 origin, Vector3 target, float deltaTime) => MagnetCurves.Shorten((target - origin) * hardness / deltaTime, limit);
}

/// <summary>A point of a curve near the figure.</summary>
public readonly record struct CurveProjection(BezierCurve curve, float u, float distance, float weight)
{
    public Vector3 Position() => curve.Position(u);

    public Vector3 Tangent() => curve.Tangent(u);
}

/// <summary>Holds a figure on curves, and lets it move only along those within reach.</summary>
public sealed class MagnetCurves(List<BezierCurve> curves, FigureMagnetConfig config)
{
    private readonly List<CurveProjection> _projections = [];
    private CurveProjection _nearest;

    public static Vector3 Shorten(Vector3 way, float most) => way.Length() is var length && length > most ? way * (most / length) : way;

    public void MagnetUpdate(Vector3 position)
    {
        _projections.Clear();
        float best = float.MaxValue;
        foreach (var curve in curves)
        {
            float u = curve.Projection(position, config.projectionThreshold);
            float distance = Vector3.Distance(position, curve.Position(u));
            var projection = new CurveProjection(curve, u, distance, 1 - Math.Clamp(distance / config.projectionEpsilon, 0, 1));
            if (distance < config.projectionEpsilon)
                _projections.Add(projection);
            if (distance < best)
                (_nearest, best) = (projection, distance);
        }
        if (_projections.Count == 0)
            _projections.Add(_nearest with { weight = 1 });
    }

    /// <summary>Back onto the nearest curve.</summary>
    public Vector3 CalcVelocityNearest(Vector3 position, float deltaTime) =>
        new MagnetVelocityConfig(config.projectionHardness, config.projectionLimit).CalcVelocity(position, _nearest.Position(), deltaTime);

    /// <summary>What is left of a velocity along the curves. None is left behind in one step.</summary>
    public Vector3 VelocityFilterWeight(Vector3 velocity, float deltaTime)
    {
        var sum = Vector3.Zero;
        float weight = 0;
        foreach (var projection in _projections)
        {
            var tangent = Calc.Normal(projection.Tangent());
            if (tangent == Vector3.Zero)
                continue;
            float along = Vector3.Dot(velocity, tangent);
            var end = along < 0 ? projection.curve.pointBase1 : projection.curve.pointBase2;
            sum += Shorten(tangent * along, Vector3.Distance(projection.Position(), end) / deltaTime) * projection.weight;
            weight += projection.weight;
        }
        return weight < 1e-5f ? velocity : sum / weight;
    }
}
