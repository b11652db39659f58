using CoreUtils.Core;

namespace Utils.Timeline;

/// <summary>Does something after so many seconds of game time, once or again and again.</summary>
public class Timer : Component
{
    private readonly TimerEventArgs _args = new();
    private ActionToken? _token;

    /// <summary>Seconds already counted; only the next start takes them off.</summary>
    [FromScene] public float initTime;
    [FromScene] public float timeout = 1;
    [FromScene] public bool startOnAwake;
    [FromScene] public bool loop;
    [FromScene] public ApplyAction? applyListener;

    public event TimerEvent? onStart;

    public event TimerEvent? onTime;

    public bool isComplete { get; set; }

    public bool isTicking => _token is { cancelled: false, invoked: false };

    /// <summary>The share of the time that is still to come; 1 before the first start.</summary>
    public float progress => ActionsTimeline.GetProgress(_token);

    public ActionToken? token => _token;

    /// <summary>A run under way goes on beside the new one.</summary>
    public void StartTimer()
    {
        _token = ActionsTimeline.Post(timeout - initTime, OnTime);
        initTime = 0;
        isComplete = false;
        onStart?.Invoke(this, _args);
    }

    public void CancelTimer()
    {
        initTime = 0;
        _token?.Cancel();
        isComplete = false;
    }

    public void RestartTimer()
    {
        CancelTimer();
        StartTimer();
    }

    protected override void OnStarted()
    {
        if (startOnAwake)
            StartTimer();
    }

    protected override void OnDestroyed() => _token?.Cancel();

    private void OnTime()
    {
        isComplete = true;
        onTime?.Invoke(this, _args);
        if (applyListener != null)
            applyListener.Apply();
        if (loop)
            StartTimer();
    }
}
