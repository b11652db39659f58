using Velko.Asyncs;

namespace MiniGames.Core;

/// <summary>Gives the copies what they need.</summary>
public interface IAsyncBehaviourInjectFactory
{
    void Inject(AsyncBehaviour behaviour);
}

public interface IAsyncBehaviourList
{
    AsyncState Run();

    AsyncState Run<T>(T args);

    void ReportEvent<T>(T args);

    void Terminate();
}

/// <summary>Copies of behaviours that run one after the other, once.</summary>
public class AsyncBehaviourCloneList : IAsyncBehaviourList
{
    private readonly AsyncBehaviour[] _behaviours;
    private AsyncBehaviour? _behaviour;
    private AsyncChain? _runChain;

    public AsyncBehaviourCloneList(AsyncBehaviour[] templates, SceneObject root, IAsyncBehaviourInjectFactory? injector)
    {
        _behaviours = [.. templates.Select(template => SceneObject.Copy(template, root))];
        foreach (var behaviour in _behaviours)
            injector?.Inject(behaviour);
    }

    protected bool IsEmpty => _behaviours.Length == 0;

    public AsyncState Run()
    {
        _runChain = Planner.Chain();
        AddPass(_runChain);
        return _runChain;
    }

    public AsyncState Run<T>(T args)
    {
        foreach (var listener in _behaviours.OfType<IArgsListener<T>>())
            listener.SetArgs(args);
        return Run();
    }

    public void ReportEvent<T>(T args)
    {
        foreach (var listener in _behaviours.OfType<IEventListener<T>>())
            listener.ReportEvent(args);
    }

    public void Terminate()
    {
        _runChain?.Terminate();
        if (_behaviour != null)
            _behaviour.Terminate();
        _behaviour = null;
    }

    protected virtual void AddPass(AsyncChain chain)
    {
        foreach (var behaviour in _behaviours)
            chain.AddFunc(() => (_behaviour = behaviour).DoRun());
        chain.AddAction(() => _behaviour = null);
    }
}

/// <summary>The same, again and again until it is terminated.</summary>
public sealed class AsyncBehaviourCloneLoop(AsyncBehaviour[] templates, SceneObject root, IAsyncBehaviourInjectFactory? injector)
    : AsyncBehaviourCloneList(templates, root, injector)
{
    protected override void AddPass(AsyncChain chain)
    {
        base.AddPass(chain);
        // A pass that takes no time must not hold the frame for ever, and without behaviours there is nothing to repeat.
        if (!IsEmpty)
            chain.SkipFrames(2).AddAction(AddPass, chain);
    }
}
