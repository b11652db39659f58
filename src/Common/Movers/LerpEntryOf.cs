namespace Utils.Movers.Core.LerpMove.Internal;

public class LerpEntry<T>(ILerpClient<T> client, ILerpClient<T> target, LerpConfig config) : LerpEntry(client, fixedUpdate: false)
{
    private readonly ILerpFunction<T> _lerpFunction = LerpFunctionFactory.GetLerpFunction<T>();

    public ILerpClient<T> client { get; } = client;

    public ILerpClient<T> target { get; } = target;

    public LerpConfig config { get; } = config.Clone();

    public override void Update(float dt)
    {
        if (!enabled)
            return;
        var goal = target.lerpPosition;
        var next = _lerpFunction.Lerp(client.lerpPosition, goal, config.k * dt);
        bool equal = _lerpFunction.IsEqual(next, goal, config.eps);
        Arrive(equal);
        client.lerpPosition = equal ? goal : next;
    }

    public void Apply() => client.lerpPosition = target.lerpPosition;
}
