namespace Utils.UI.Fade;

/// <summary>Keeps the screen dim and the game still until it is disposed.</summary>
public sealed class ScreenFadeLock(Action onDispose) : IDisposable
{
    private Action? _onDispose = onDispose;

    public void Dispose()
    {
        var release = _onDispose;
        _onDispose = null;
        release?.Invoke();
    }
}
