using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Makes its thing jump somewhere by itself. Until it is there no finger can take it.</summary>
public abstract class DragDropMoveComponent : DragDropComponent, IMotionEntryDragDropInject
{
    [FromScene] public DragDropTweenJumpMove jump = new();

    protected MotionEntryDragDropBase _entry { get; private set; }

    public virtual void Inject(MotionEntryDragDropBase entry)
    {
        _entry = entry;
        jump.Inject(entry);
    }

    /// <param name="arrive">As soon as it is there.</param>
    protected AsyncChain Jump(Vector3 target, Action? arrive = null)
    {
        var chain = Begin().AddTween(jump.Do, target);
        if (arrive != null)
            chain.AddAction(arrive);
        return End(chain);
    }

    /// <summary>It stays where it is, free again with the next step of the planner.</summary>
    protected AsyncChain Stay() => End(Begin());

    private AsyncChain Begin()
    {
        _entry.locks.Add(DragEntryLocks.Move);
        return Planner.Chain(_entry.Object);
    }

    private AsyncChain End(AsyncChain chain) => chain.AddAction(_entry.locks.Remove, DragEntryLocks.Move, CommandAttributes.InvokeOnTerminate);
}
