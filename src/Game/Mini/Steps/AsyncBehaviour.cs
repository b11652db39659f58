using Velko.Asyncs;

namespace MiniGames.Core;

/// <summary>One thing that takes time: a way, a shake, an attack. Things that do several in turn have copies of their own.</summary>
public abstract class AsyncBehaviour : Component
{
    public AsyncState? runState { get; private set; }

    public AsyncState DoRun() => runState = Run();

    public virtual void Terminate()
    {
    }

    protected abstract AsyncState Run();
}

/// <summary>Several that count as one.</summary>
public sealed class AsyncBehaviourGroup : AsyncBehaviour
{
    [FromScene] private AsyncBehaviour[] behaviours = [];

    public override void Terminate() => runState?.Terminate();

    protected override AsyncState Run()
    {
        var all = Planner.Chain(Object);
        foreach (var behaviour in behaviours)
            all.AddFunc(behaviour.DoRun);
        return all;
    }
}

/// <summary>Wants to know what a run is about.</summary>
public interface IArgsListener<in T>
{
    void SetArgs(T args);
}

/// <summary>Wants to hear what happens, whether it runs or not.</summary>
public interface IEventListener<in T>
{
    void ReportEvent(T args);
}
