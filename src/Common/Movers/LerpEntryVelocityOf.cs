namespace Utils.Movers.Core.LerpMove.Internal;

/// <summary>A body on its way to a target, moved by its speed in the physics steps.</summary>
public abstract class LerpEntryVelocity<T>(ILerpClientVelocity<T> client, ILerpClient<T> target, VelocityJointConfig config)
    : LerpEntry(client, fixedUpdate: true)
{
    private readonly ILerpFunction<T> _lerpFunction = LerpFunctionFactory.GetLerpFunction<T>();

    public ILerpClientVelocity<T> client { get; } = client;

    public ILerpClient<T> target { get; } = target;

    public VelocityJointConfig config { get; } = config.Clone();

    public override void Update(float dt)
    {
        if (!enabled)
            return;
        var (position, goal) = (client.lerpPosition, target.lerpPosition);
        bool equal = _lerpFunction.IsEqual(position, goal, config.eps);
        Arrive(equal);
        if (equal || dt <= 0)
            client.lerpVelocity = Vector3.Zero;
        else
            SetVelocity(Velocity(position, _lerpFunction.Lerp(position, goal, config.k * dt), dt) * config.velocityScale, config.velocityLimit);
    }

    public void SetVelocity(Vector3 velocity, float limit) =>
        client.lerpVelocity = velocity.Length() > limit ? Calc.Normal(velocity) * limit : velocity;

    /// <summary>What leads from one to the other in this step.</summary>
    protected abstract Vector3 Velocity(T from, T to, float dt);
}
