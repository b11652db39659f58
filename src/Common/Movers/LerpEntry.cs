namespace Utils.Movers.Core.LerpMove.Internal;

/// <summary>One value on its way to another.</summary>
public abstract class LerpEntry(object clientInstance, bool fixedUpdate)
{
    public bool enabled = true;

    /// <summary>It leaves the list when it has arrived.</summary>
    public bool isRemoved;

    /// <summary>It leaves the list at the next step, wherever it is.</summary>
    public bool isTerminated;

    public event Action? onFinish;

    public event Action? onEqual;

    /// <summary>Each client follows only one thing.</summary>
    public object clientInstance { get; } = clientInstance;

    /// <summary>Moved in the physics steps instead of the frames.</summary>
    public bool fixedUpdate { get; } = fixedUpdate;

    /// <summary>The last step found the client at its target.</summary>
    public bool isEqual { get; private set; }

    public bool isFinish { get; private set; }

    public abstract void Update(float dt);

    public void ReportException() => (clientInstance as ILerpClientReportException)?.ReportException();

    public void Finish()
    {
        onFinish?.Invoke();
        isFinish = true;
    }

    protected void Arrive(bool equal)
    {
        if (equal && !isEqual)
            onEqual?.Invoke();
        isEqual = equal;
    }
}
