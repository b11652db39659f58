namespace Utils.Movers.Core.LerpMove;

/// <summary>A mover of one's own, for whoever steps it.</summary>
public class LerpMoveService : LerpMoverService
{
    public LerpJointVelocity AddJoint(ILerpClientVelocity client) => AddVelocityJoint(client);

    public LerpJointVelocity AddJoint(ILerpClientVelocity client, ILerpClient<Vector3> target) => AddVelocityJoint(client, target);
}
