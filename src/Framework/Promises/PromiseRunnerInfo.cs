namespace Quarn.Core.Asyncs;

/// <summary>A flow that runs for a component.</summary>
public sealed class PromiseRunnerInfo(Component component, Func<Promise> func)
{
    public Component Component => component;

    /// <summary>From its start on.</summary>
    public Promise? Promise { get; private set; }

    public Func<Promise> Func => func;

    public PromiseCancellationToken CancellationToken { get; } = new();

    public Promise Start() => Promise = Asyncs.Promise.Start(func, CancellationToken);
}
