using MiniGames.UI;
using Quarn.Core.Asyncs;
using QuarnGeometry;
using QuarnGeometry.Core;

namespace MiniGames.Games.Ship;

/// <summary>Blows down the river and carries the ship. It knows how far the ship has come.</summary>
public sealed class ShipWind : Component, IShipUpdate
{
    private const int ProgressSteps = 100;

    private readonly PromiseCompletionSource _arrival = new();

    [FromScene] private SceneObject shipPosition;
    [FromScene] private float projectionThreshold = 1e-3f;
    [FromScene] private float force = 4.5f;
    [FromScene] private float boostForce = 10;

    /// <summary>Seconds.</summary>
    [FromScene] private float boostTimer = 1;
    [Inject] private MiniGameProgress _progress;
    private List<BezierCurve> _curves = [];
    private SceneObject? _boost;
    private float _boostTimer, _start, _finish;
    private int _shownProgress;

    /// <summary>Ends below the arch.</summary>
    public Promise Arrival => _arrival.promise;

    public Vector3 velocity { get; private set; }

    public bool isBoost => _boostTimer > 0;

    /// <summary>From 0 at the start to 1 at the arch.</summary>
    public float progress { get; private set; }

    public void Begin(ShipCourse course)
    {
        _curves = new BezierCurvesFilter([course.Wind]).curves;
        _start = Travelled(shipPosition.Position, out _);
        _finish = Travelled(course.Finish.Position, out _);
        _progress.SetMaxValue(ProgressSteps);
        UpdateVelocityAndProgress();
    }

    /// <summary>The ship is pushed on, the way the gust blows.</summary>
    public void Boost(SceneObject gust) => (_boost, _boostTimer) = (gust, boostTimer);

    public void ItemUpdate(float deltaTime)
    {
        if (_curves.Count == 0)
            return;
        _boostTimer -= deltaTime;
        UpdateVelocityAndProgress();
    }

    private void UpdateVelocityAndProgress()
    {
        float travelled = Travelled(shipPosition.Position, out var nearest);
        progress = Math.Clamp((travelled - _start) / (_finish - _start), 0, 1);
        velocity = isBoost ? _boost!.Forward * boostForce : Calc.Normal(nearest.Tangent()) * force;

        int shown = (int)(progress * ProgressSteps);
        if (shown <= _shownProgress)
            return;
        _progress.SetValue(_shownProgress = shown, animated: true);
        if (shown == ProgressSteps)
            _arrival.SetResult();
    }

    /// <summary>How much of the river lies behind a place.</summary>
    private float Travelled(Vector3 place, out BezierCurvesProjection nearest)
    {
        nearest = new BezierCurvesProjection { distance = float.MaxValue };
        float travelled = 0, before = 0;
        foreach (var curve in _curves)
        {
            float chord = Vector3.Distance(curve.pointBase1, curve.pointBase2), u = curve.Projection(place, projectionThreshold);
            var position = curve.Position(u);
            float distance = Vector3.Distance(position, place);
            if (distance < nearest.distance)
            {
                nearest = new BezierCurvesProjection { curve = curve, projection = position, u = u, distance = distance };
                travelled = before + chord * u;
            }
            before += chord;
        }
        return travelled;
    }
}
