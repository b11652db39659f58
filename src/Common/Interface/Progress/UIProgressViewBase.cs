namespace Utils.UI.Progress;

public delegate void UIProgressEvent(UIProgressViewBase sender, UIProgressEventArgs e);

public sealed class UIProgressEventArgs
{
    public float progressValue;
}

/// <summary>Shows a share from 0 to 1 and tells it on.</summary>
public abstract class UIProgressViewBase : Component
{
    private readonly UIProgressEventArgs _progressEventArgs = new();

    public event UIProgressEvent? onProgress;

    public void SetProgress(float value)
    {
        OnSetProgress(value);
        _progressEventArgs.progressValue = value;
        onProgress?.Invoke(this, _progressEventArgs);
    }

    protected abstract void OnSetProgress(float value);
}
