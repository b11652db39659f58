using System.Collections;
using Quarn.Core.Asyncs;
using Velko.Asyncs.Internal;

namespace Velko.Asyncs;

/// <summary>Work that its owner moves on once a frame until it is complete. Chains are made of states, and are states themselves.</summary>
public abstract class AsyncState
{
    public event Action? onComplete;
    public event Action? onTerminate;

    public bool isComplete { get; protected set; }

    internal bool IsReported { get; private set; }

    /// <summary>How many flows and chains wait for it.</summary>
    internal int Waiters { get; set; }

    /// <summary>Nothing to wait for.</summary>
    public static AsyncState Empty() => new AsyncStateEmpty();

    /// <summary>Waits until the chain is terminated.</summary>
    public static AsyncState Never() => new AsyncStateNever();

    /// <summary>`independent`: goes on while the game's time stands still.</summary>
    public static AsyncState FromTimer(float time, bool independent) => new AsyncStateTimer(time, independent);

    /// <summary>The frame in which it starts counts.</summary>
    public static AsyncState FromFrames(int frames) => new AsyncStateFrames(frames);

    /// <summary>Asks once a frame, until the info is marked complete.</summary>
    public static AsyncState FromAwait(Action<AsyncStateInfo> awaitFunc) => new AsyncStateAwait(awaitFunc);

    public static AsyncState FromAwait<TArgs>(Action<TArgs, AsyncStateInfo> awaitFunc, TArgs args) =>
        new AsyncStateAwait(info => awaitFunc(args, info));

    public static AsyncState FromAsyncOperation(Func<Operation> asyncFunc) => new AsyncStateOperation(asyncFunc);

    public static AsyncState FromAsyncOperation<TArgs>(Func<TArgs, Operation> asyncFunc, TArgs args) =>
        new AsyncStateOperation(() => asyncFunc(args));

    public static AsyncState FromTask(Task task) => new AsyncStateTask(task);

    /// <summary>Once, before the first update.</summary>
    public virtual void Start() { }

    public abstract void Update();

    /// <summary>It will not be moved on any more.</summary>
    public abstract void Terminate();

    public virtual void ReportComplete()
    {
        IsReported = true;
        onComplete?.Invoke();
    }

    public void ReportTerminate() => onTerminate?.Invoke();

    public AsyncAwaiter GetAwaiter() => new AsyncStateAwaiter(this);

    /// <summary>Ends with this state. Something else must move the state on.</summary>
    public IEnumerator ToCoroutine()
    {
        while (!isComplete)
            yield return 0;
    }
}
