namespace Utils.Movers.Core.LerpMove.Internal;

public class LerpEntryVelocity(ILerpClientVelocity client, ILerpClient<Vector3> target, VelocityJointConfig config) : LerpEntry(client, fixedUpdate: true)
{
    private readonly ILerpFunction<Vector3> _lerpFunction = LerpFunctionVector3.instance;

    public ILerpClientVelocity client { get; } = client;

    public ILerpClient<Vector3> target { get; } = target;

    public VelocityJointConfig config { get; } = config.Clone();

    public override void Update(float dt)
    {
        if (!enabled)
            return;
        var (position, goal) = (client.lerpPosition, target.lerpPosition);
        bool equal = _lerpFunction.IsEqual(position, goal, config.eps);
        Arrive(equal);
        client.lerpVelocity = equal || dt <= 0 ? Vector3.Zero
            : VelocityLimit.Apply((_lerpFunction.Lerp(position, goal, config.k * dt) - position) * config.velocityScale / dt, config.velocityLimit);
    }
}
