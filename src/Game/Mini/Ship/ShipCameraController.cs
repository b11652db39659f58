using Quarn.Core;
using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;

namespace MiniGames.Games.Ship;

/// <summary>Follows the ship, and looks a little to where it turns.</summary>
public sealed class ShipCameraController : Component, IShipUpdate
{
    [FromScene] private SceneObject moveAfter;
    [FromScene] private SceneObject thisTransform;
    [FromScene] private ShipLerpService lerpService;
    [FromScene] private ShipInputBroker inputBroker;
    [FromScene] private float lerpK = 5;
    [FromScene] private RangeFloat rotation = new(-15, 15);

    /// <summary>Of the helm's turn.</summary>
    [FromScene] private float _share = 0.1f;
    private LerpJoint<Vector3> _moveJoint;

    public void ItemUpdate(float deltaTime)
    {
        thisTransform.LocalAngles = new Vector3(0, rotation.Clamp(inputBroker.helmActualRotation * _share), 0);
        _moveJoint.SetTargetPosition(moveAfter.Position);
    }

    protected override void OnCreated() => _moveJoint = lerpService.AddJoint(new LerpClientTransform(thisTransform), lerpK);
}
