namespace Utils.Movers.Core.LerpMove.Internal;

public class LerpEntryAgularVelocity(ILerpClientAgularVelocity client, ILerpClient<Quaternion> target, VelocityJointConfig config)
    : LerpEntryVelocity<Quaternion>(client, target, config)
{
    protected override Vector3 Velocity(Quaternion from, Quaternion to, float dt) => LerpFunctionQuaternion.instance.GetVelocity(to, from, dt);
}
