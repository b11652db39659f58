using CoreUtils.Core;

namespace MiniGames.Games.Ship;

public enum ShipObstacleKind { Maelstrom, Beam, Fog, Wind }

/// <summary>Something on the water that the ship can meet, once. Then the actions beside it run.</summary>
public sealed class ShipObstacle : Component
{
    [FromScene] private float _radius = 1.5f;

    [FromScene] public ShipObstacleKind Kind { get; private set; }

    public bool IsMet { get; private set; }

    public bool Touches(Vector3 ship) => !IsMet && Vector3.DistanceSquared(ship, Object.Position) < _radius * _radius;

    public void Meet()
    {
        IsMet = true;
        foreach (var action in Object.GetAll<ApplyAction>())
            action.Apply();
        Object.Get<Animator>()?.Trigger("Meet");
    }
}
