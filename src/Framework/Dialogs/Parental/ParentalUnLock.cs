using Quarn.Bootstrap.Dialogs.Parental;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>The answer to a request for grown-ups. Dispose it when their window closes.</summary>
public sealed class ParentalUnLock(ParentalResult result) : IDisposable
{
    private bool _isDisposed;

    /// <summary>At the first Dispose.</summary>
    public event Action? Disposing;

    public ParentalResult Result => result;

    public void Dispose()
    {
        if (_isDisposed)
            return;
        _isDisposed = true;
        Disposing?.Invoke();
    }
}
