namespace Quarn.Core.Asyncs;

/// <summary>A flow that runs for a component.</summary>
public readonly struct PromiseRunnerInfo
{
    public PromiseRunnerInfo(Component component, Func<Promise> func)
    {
        Component = component;
        Func = func;
        CancellationToken = new PromiseCancellationToken();
        Promise = func().WithToken(CancellationToken);
    }

    public Component Component { get; }

    public Promise Promise { get; }

    public Func<Promise> Func { get; }

    public PromiseCancellationToken CancellationToken { get; }
}
