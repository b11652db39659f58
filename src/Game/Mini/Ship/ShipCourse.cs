using QuarnGeometry;

namespace MiniGames.Games.Ship;

/// <summary>A river: its spline is where the wind blows, and its banks follow it.</summary>
public sealed class ShipCourse : Component
{
    [FromScene] public QuarnSpline Wind { get; private set; }

    [FromScene] public SceneObject Finish { get; private set; }

    [FromScene] public float HalfWidth { get; private set; } = 6;

    public List<ShipObstacle> Obstacles { get; private set; } = [];

    protected override void OnCreated() => Obstacles = Object.FindAll<ShipObstacle>();
}
