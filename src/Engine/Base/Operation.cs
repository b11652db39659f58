namespace Engine;

/// <summary>A scene, an asset or a web answer under way.</summary>
public class Operation
{
    private Action<Operation>? _completed;

    public bool IsDone { get; private set; }

    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public Exception? Error { get; private set; }

    /// <summary>Raised on the main thread; at once for whoever subscribes after the end.</summary>
    public event Action<Operation>? Completed
    {
        add
        {
            if (IsDone)
                value?.Invoke(this);
            else
                _completed += value;
        }
        remove => _completed -= value;
    }

    /// <summary>What does the rest of the work at once.</summary>
    internal Action? Rest { get; set; }

    /// <summary>Does the rest now.</summary>
    public void Finish()
    {
        if (!IsDone)
            Rest?.Invoke();
    }

    internal void End(Exception? error = null)
    {
        if (IsDone)
            return;
        IsDone = true;
        Error = error;
        Progress = 1;
        Rest = null;
        foreach (var listener in _completed?.GetInvocationList() ?? [])
            Guard.Run((Action<Operation>)listener, this);
        _completed = null;
    }
}
