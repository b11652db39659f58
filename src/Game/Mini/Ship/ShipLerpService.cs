using Utils.Movers.Core.LerpMove;

namespace MiniGames.Games.Ship;

/// <summary>Whatever glides on the ship glides in the ship's steps.</summary>
public sealed class ShipLerpService : Component, IShipUpdate
{
    private readonly LerpMoveService _service = new();

    public LerpJoint<T> AddJoint<T>(ILerpClient<T> client, float k)
    {
        var joint = _service.AddJoint(client);
        joint.config.k = k;
        return joint;
    }

    public void ItemUpdate(float deltaTime) => _service.Update(deltaTime);
}
