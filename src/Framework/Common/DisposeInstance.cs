namespace Quarn.Core;

/// <summary>A handle that tells its owner, once, when it is disposed.</summary>
public class DisposeInstance : IDisposable
{
    public event Action<DisposeInstance>? disposed;

    public virtual void Dispose()
    {
        var listeners = disposed;
        disposed = null;
        listeners?.Invoke(this);
    }
}
