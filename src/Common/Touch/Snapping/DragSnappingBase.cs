using Utils.Core;
using Utils.Motions.Components;
using Utils.Motions.Core.DragDrop.Snapping.UpdateService;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>A place for things. It needs a trigger collider beside it, over which the finger must come.</summary>
public abstract class DragSnappingBase : Component, ISnappingUpdate
{
    private readonly SnappingProjectionEventArgs _snappingProjectionEventArgs = new();
    private readonly SnappingEventArgs _snappingEventArgs = new();
    private SnappingFilter[]? _filters;
    private SnappingComponent[] _components = [];
    private SnappingUpdateService? _updateService;

    [FromScene] public SnappingCategory? snappingCategory;

    /// <summary>What it holds rests while the camera doesn't see where the place stood at first. Off for places that move.</summary>
    [FromScene] public bool frustumCulling = true;
    [FromScene] public bool allowSnap = true;

    /// <summary>It may guide things that it doesn't take.</summary>
    [FromScene] public bool allowProjection;

    /// <summary>It never keeps what is let go over it.</summary>
    [FromScene] public bool onlyProjection;

    /// <summary>What it holds can't be taken away by hand.</summary>
    [FromScene] public bool lockDragEntries;

    /// <summary>Others may make it drop what it holds.</summary>
    [FromScene] public bool allowBreak = true;
    [FromScene] public MotionSoundSnapping? sounds;

    /// <summary>Before each of the next five.</summary>
    public event SnappingProjectionEvent? onSnappingMotion;

    public event SnappingProjectionEvent? onProjection;

    public event SnappingProjectionEvent? onSnappingEnter;

    public event SnappingProjectionEvent? onSnappingLeave;

    public event SnappingProjectionEvent? onSnappingMove;

    public event SnappingProjectionEvent? onSnappingFinish;

    public event SnappingEvent? onSnappingApply;

    public event SnappingEvent? onSnappingRemove;

    public event Action? onInit;

    public bool isInitialized { get; set; }

    public Locks motionLocks { get; } = new();

    public bool isSnappingAllowed => allowSnap && !motionLocks.isLocked;

    public virtual bool applyOnUpdate => false;

    /// <summary>Only for scenes with several; otherwise it finds the one there is.</summary>
    public void Inject(SnappingUpdateService updateService) => _updateService = updateService;

    public void Init()
    {
        _filters = [.. Object.GetAll<SnappingFilter>()];
        _components = [.. Object.GetAll<SnappingComponent>()];
        var injector = new SnappingComponentInjector(this);
        foreach (var component in _components)
            injector.Inject(component);
        foreach (var component in _components)
            component.Init();
        OnInit();
        var mode = (frustumCulling ? SnappingUpdateMode.FrustumCulling : SnappingUpdateMode.None) | SnappingUpdateMode.FixedUpdate
            | (applyOnUpdate ? SnappingUpdateMode.Update : SnappingUpdateMode.None);
        _updateService ??= Scenes.Find<SnappingUpdateService>() ?? throw new InvalidOperationException($"The places of {Object.Scene} need a SnappingUpdateService: use the template Interactions");
        _updateService.AddItem(mode, new Bounds(Object.Position, Vector3.Zero), this);
        isInitialized = true;
    }

    /// <summary>Whether it takes this kind of thing at all.</summary>
    public bool Filter(MotionEntryDragDropBase entry)
    {
        if (!entry.CheckSnappingBounds(GetSnappingBounds()))
            return false;
        _filters ??= [.. Object.GetAll<SnappingFilter>()];
        if (_filters.Length == 0)
            return true;
        foreach (var filter in _filters)
            if (filter.CheckFilter(entry))
                return true;
        return false;
    }

    /// <summary>The thing carries this place.</summary>
    public bool IsChild(SceneObject thing)
    {
        for (var it = Object; it is not null; it = it.Parent)
            if (it == thing)
                return true;
        return false;
    }

    public void UserApplySnapping(MotionEntryDragDropBase entry)
    {
        entry.motionLocks.Deny(this, lockDragEntries);
        entry.ReportSnapping(this);
        InvokeSnappingEvent(onSnappingApply, entry, userEvent: true);
        MotionReports.ReportUserApplySnapping(entry.Object.Name, Object.Name);
    }

    /// <summary>By code: puts the thing there as well.</summary>
    public void SelfApplySnapping(MotionEntryDragDropBase entry)
    {
        entry.motionLocks.Deny(this, lockDragEntries);
        entry.ReportSnapping(this);
        OnApplySnapping(entry);
        InvokeSnappingEvent(onSnappingApply, entry, userEvent: false);
    }

    public void InternalSelfApplySnapping(MotionEntryDragDropBase entry) => SelfApplySnapping(entry);

    public void UserRemoveSnapping(MotionEntryDragDropBase entry) => RemoveSnapping(entry, userEvent: true);

    public void SelfRemoveSnapping(MotionEntryDragDropBase entry) => RemoveSnapping(entry, userEvent: false);

    public virtual void ForceRemoveSnapping(MotionEntryDragDropBase entry) => SelfRemoveSnapping(entry);

    /// <summary>Drops all that it holds, if it may.</summary>
    public void BreakSnapping()
    {
        if (allowBreak)
            OnBreakSnapping();
    }

    public void Projection(MotionEntryDragDropBase entry, ProjectionEventArgs e)
    {
        OnProjection(entry, e);
        InvokeProjectionEvent(onProjection, entry, e);
    }

    public void SnappingEnter(MotionEntryDragDropBase entry, ProjectionEventArgs e)
    {
        OnSnappingEnter(entry, e);
        InvokeProjectionEvent(onSnappingEnter, entry, e);
    }

    public void SnappingLeave(MotionEntryDragDropBase entry, ProjectionEventArgs e)
    {
        OnSnappingLeave(entry, e);
        InvokeProjectionEvent(onSnappingLeave, entry, e);
    }

    public void SnappingMove(MotionEntryDragDropBase entry, ProjectionEventArgs e)
    {
        OnSnappingMove(entry, e);
        InvokeProjectionEvent(onSnappingMove, entry, e);
    }

    public void SnappingFinish(MotionEntryDragDropBase entry, ProjectionEventArgs e)
    {
        OnSnappingFinish(entry, e);
        InvokeProjectionEvent(onSnappingFinish, entry, e);
    }

    public void InvokeFixedUpdate() => OnFixedUpdate();

    public void InvokeUpdate() => OnUpdate();

    void ISnappingUpdate.SnappingFixedUpdate() => OnFixedUpdate();

    void ISnappingUpdate.SnappingUpdate() => OnUpdate();

    public T? FindSnappingComponent<T>() where T : class => _components.OfType<T>().FirstOrDefault();

    public void FindSnappingComponents<T>(List<T> result) where T : class
    {
        result.Clear();
        result.AddRange(_components.OfType<T>());
    }

    /// <summary>In the world. Limits may want it inside a box of theirs.</summary>
    public abstract Bounds GetSnappingBounds();

    /// <summary>There is room for it.</summary>
    public virtual bool CheckEntry(MotionEntryDragDropBase entry) => true;

    public virtual bool IsEmpty() => true;

    protected virtual void OnInit() => onInit?.Invoke();

    protected virtual void OnApplySnapping(MotionEntryDragDropBase entry) { }

    protected virtual void OnRemoveSnapping(MotionEntryDragDropBase entry) { }

    protected virtual void OnProjection(MotionEntryDragDropBase entry, ProjectionEventArgs e) { }

    protected virtual void OnSnappingEnter(MotionEntryDragDropBase entry, ProjectionEventArgs e) { }

    protected virtual void OnSnappingLeave(MotionEntryDragDropBase entry, ProjectionEventArgs e) { }

    protected virtual void OnSnappingMove(MotionEntryDragDropBase entry, ProjectionEventArgs e) { }

    protected virtual void OnSnappingFinish(MotionEntryDragDropBase entry, ProjectionEventArgs e) { }

    /// <summary>Lets go of everything.</summary>
    protected abstract void OnBreakSnapping();

    protected abstract void OnFixedUpdate();

    protected abstract void OnUpdate();

    private void RemoveSnapping(MotionEntryDragDropBase entry, bool userEvent)
    {
        OnRemoveSnapping(entry);
        entry.motionLocks.Remove(this);
        entry.ReportSnappingRemove(this);
        InvokeSnappingEvent(onSnappingRemove, entry, userEvent);
    }

    private void InvokeSnappingEvent(SnappingEvent? kind, MotionEntryDragDropBase entry, bool userEvent)
    {
        _snappingEventArgs.entry = entry;
        _snappingEventArgs.userEvent = userEvent;
        kind?.Invoke(this, _snappingEventArgs);
    }

    private void InvokeProjectionEvent(SnappingProjectionEvent? kind, MotionEntryDragDropBase entry, ProjectionEventArgs e)
    {
        _snappingProjectionEventArgs.entry = entry;
        _snappingProjectionEventArgs.projectionEventArgs = e;
        onSnappingMotion?.Invoke(this, _snappingProjectionEventArgs);
        kind?.Invoke(this, _snappingProjectionEventArgs);
    }
}
