namespace Velko.Asyncs;

/// <summary>Holds chains until it is fired.</summary>
public sealed class AsyncTrigger
{
    private readonly List<AsyncTriggerStatus> _triggers = [];

    /// <summary>A chain that waits for the next Complete.</summary>
    public AsyncState AddTrigger()
    {
        var status = new AsyncTriggerStatus();
        _triggers.Add(status);
        return Planner.Chain().AddAwait(static (trigger, info) => info.IsComplete = trigger.complete, status);
    }

    public void Complete()
    {
        foreach (var status in _triggers)
            status.complete = true;
        _triggers.Clear();
    }
}
