using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Components.Signals;

public delegate void DragSignalActionEvent(DragSignalAction sender, DragSignalActionEventArgs e);

public class DragSignalActionEventArgs;

/// <summary>What a thing does when a place tells it a signal, at once or a little later.</summary>
public abstract class DragSignalAction : DragDropComponent, IMotionEntryDragDropInject
{
    private readonly DragSignalActionEventArgs _dragSignalActionEventArgs = new();

    /// <summary>It leaves the place that holds it.</summary>
    [FromScene] public bool removeSnapping;
    [FromScene] public bool useTimeout;

    /// <summary>From then on it can't be touched any more.</summary>
    [FromScene] public bool disableMotions;

    /// <summary>Seconds.</summary>
    [FromScene] public float timeout = 0.4f;

    public event DragSignalActionEvent? onAction;

    public MotionEntryDragDropBase motionEntry { get; set; }

    public virtual void Inject(MotionEntryDragDropBase entry) => motionEntry = entry;

    public void Action()
    {
        OnStartAction();
        if (disableMotions)
            motionEntry.motionLocks.Add(this);
        if (useTimeout)
            Planner.Chain(Object).AddTimeout(timeout).AddAction(InvokeAction);
        else
            InvokeAction();
    }

    public void RemoveSnapping()
    {
        if (removeSnapping && motionEntry.snapping is { } place && place != null)
            place.ForceRemoveSnapping(motionEntry);
    }

    protected virtual void OnStartAction() { }

    protected abstract void OnAction();

    private void InvokeAction()
    {
        onAction?.Invoke(this, _dragSignalActionEventArgs);
        OnAction();
    }
}
