namespace Utils.Movers.Core.LerpMove.Internal;

public class LerpEntryVelocity(ILerpClientVelocity client, ILerpClient<Vector3> target, VelocityJointConfig config)
    : LerpEntryVelocity<Vector3>(client, target, config)
{
    protected override Vector3 Velocity(Vector3 from, Vector3 to, float dt) => (to - from) / dt;
}
