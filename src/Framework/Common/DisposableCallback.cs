namespace Quarn.Core;

/// <summary>Does something whenever it is disposed.</summary>
public class DisposableCallback(Action? dispose) : IDisposable
{
    public virtual void Dispose() => dispose?.Invoke();
}
