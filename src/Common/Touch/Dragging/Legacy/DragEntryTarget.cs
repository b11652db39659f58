namespace Utils.Motions.Core.DragDrop;

/// <summary>Where an older kind of thing can be dropped.</summary>
public abstract class DragEntryTarget : Component
{
    protected BindingManager? bindings { get; private set; }

    /// <summary>The thing stays with it from then on.</summary>
    public virtual bool allowBinding => true;

    public virtual void Inject(BindingManager? bindings) => this.bindings = bindings;

    public virtual void Init() { }

    public abstract DragEntryTargetSnapResult ApplySnapping(DragEntryTargetSnapArgs args);

    public abstract bool Filter(MotionEntryDragDropLegacy entry);
}

/// <param name="finish">The hand opens.</param>
public readonly record struct DragEntryTargetSnapArgs(bool finish, Vector3 position, Quaternion rotation, MotionEntryDragDropLegacy entry);

/// <param name="status">What of the result counts.</param>
public readonly record struct DragEntryTargetSnapResult(
    BindingStatus status, MotionEntryDragDropLegacy? entry, DragEntryTarget? target, Vector3 position, Quaternion rotation, bool finish);
