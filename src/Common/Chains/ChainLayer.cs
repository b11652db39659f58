namespace Velko.Asyncs;

public sealed class ChainLayer
{
    private int _chainsCount;

    /// <summary>The first chain has come.</summary>
    public event Action? OnStart;

    /// <summary>The last chain has ended.</summary>
    public event Action? OnFinish;

    public bool paused { get; set; }

    public void Inc()
    {
        if (++_chainsCount == 1)
            OnStart?.Invoke();
    }

    public void Dec()
    {
        if (--_chainsCount == 0)
            OnFinish?.Invoke();
    }
}
