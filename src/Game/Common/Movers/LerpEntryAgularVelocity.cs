namespace Utils.Movers.Core.LerpMove.Internal;

public class LerpEntryAgularVelocity(ILerpClientAgularVelocity client, ILerpClient<Quaternion> target, VelocityJointConfig config)
    : LerpEntry(client, fixedUpdate: true)
{
    private readonly LerpFunctionQuaternion _lerpFunction = LerpFunctionQuaternion.instance;

    public ILerpClientAgularVelocity client { get; } = client;

    public ILerpClient<Quaternion> target { get; } = target;

    public VelocityJointConfig config { get; } = config.Clone();

    public override void Update(float dt)
    {
        if (!enabled)
            return;
        var (rotation, goal) = (client.lerpPosition, target.lerpPosition);
        bool equal = _lerpFunction.IsEqual(rotation, goal, config.eps);
        Arrive(equal);
        client.lerpVelocity = equal || dt <= 0 ? Vector3.Zero
            : VelocityLimit.Apply(_lerpFunction.GetVelocity(_lerpFunction.Lerp(rotation, goal, config.k * dt), rotation, dt) * config.velocityScale, config.velocityLimit);
    }
}
