namespace Quarn.Core.Asyncs;

/// <summary>Terminates the promises that were given it and still run. It can be used again and again.</summary>
public sealed class PromiseCancellationToken
{
    public event Action? cancel;

    internal bool IsIdle => cancel == null;

    /// <summary>In the order they were given it; one that fails doesn't spare the others.</summary>
    public void Cancel()
    {
        foreach (var promise in cancel?.GetInvocationList() ?? [])
            Guard.Run((Action)promise);
    }
}
