using Utils.Motions.Core.DragDrop.Snapping;
using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Components.States;

public delegate void DragDropStatesEvent(DragDropStates sender, DragDropStatesEventArgs e);

/// <summary>Lies about, is carried, moves by itself, is held by a place, is carried over one.</summary>
public enum DragDropStatus { None, Drag, Move, Snap, DragOverSnap }

/// <param name="snapping">The place that holds it.</param>
/// <param name="fullStatus">All that is true at once, as bits.</param>
public readonly record struct DragDropStateInfo(DragSnappingBase? snapping, DragSnappingBase? dragOver, DragDropStatus status, DragDropStatus fullStatus);

/// <summary>Filled anew for each event.</summary>
public class DragDropStatesEventArgs
{
    public MotionEntryDragDropBase entry = null!;
    public DragDropStateInfo stateInfo;
}

/// <summary>Sums up in one word what is done to a thing.</summary>
public class DragDropStates : DragDropComponent, IMotionEntryDragDropInject
{
    private readonly DragDropStatesEventArgs _dragDropStatesEventArgs = new();
    private MotionEntryDragDropBase _entry;
    private AsyncState? _postState;
    private DragSnappingBase? _dragOver;

    /// <summary>Each change of what is true at once counts.</summary>
    [FromScene] public bool trackFullStatus;

    /// <summary>Only what is left when the planner comes: a thing that goes from place to place was never free.</summary>
    [FromScene] public bool lazyCheck = true;

    public event DragDropStatesEvent? onEnterState;

    public event DragDropStatesEvent? onExitState;

    public DragDropStateInfo _currentState { get; private set; }

    public void Inject(MotionEntryDragDropBase entry) => _entry = entry;

    public override void Init()
    {
        _entry.onStart += (_, _) => Plan(null);
        _entry.onFinish += (_, _) => Plan(null);
        _entry.onSnappingEnter += (_, e) => Plan(e.snapping);
        _entry.onSnappingLeave += (_, _) => Plan(null);
        _entry.onSnappingApply += (_, _) => Plan(null);
        _entry.onSnappingRemove += (_, _) => Plan(null);
        _entry.locks.onChanged += (_, _, value) =>
        {
            if (value == (int)DragEntryLocks.Move)
                Plan(_dragOver);
        };
    }

    private void Plan(DragSnappingBase? dragOver)
    {
        _dragOver = dragOver;
        if (!lazyCheck)
            Check();
        else
            _postState ??= Planner.Chain().AddAction(CheckLate, CommandAttributes.InvokeOnTerminate);
    }

    private void CheckLate()
    {
        _postState = null;
        if (_entry != null)
            Check();
    }

    private void Check()
    {
        var state = new DragDropStateInfo(_entry.snapping, _dragOver, Status(), FullStatus());
        if (trackFullStatus ? state with { status = default } == _currentState with { status = default } : IsSame(state))
            return;
        Raise(onExitState);
        _currentState = state;
        Raise(onEnterState);
    }

    private bool IsSame(DragDropStateInfo state) => state.status == _currentState.status && state.status switch
    {
        DragDropStatus.DragOverSnap => state.dragOver == _currentState.dragOver,
        DragDropStatus.Snap => state.snapping == _currentState.snapping,
        _ => true,
    };

    private DragDropStatus Status() => _entry.snapping != null ? DragDropStatus.Snap
        : _entry.isDrag ? _dragOver != null ? DragDropStatus.DragOverSnap : DragDropStatus.Drag
        : _entry.isMove ? DragDropStatus.Move : DragDropStatus.None;

    private DragDropStatus FullStatus()
    {
        int status = _entry.snapping != null ? (int)DragDropStatus.Snap
            : (_entry.isMove ? (int)DragDropStatus.Move : 0) + (_entry.isDrag ? (int)DragDropStatus.Drag : 0);
        return (DragDropStatus)(status + (_dragOver != null ? (int)DragDropStatus.DragOverSnap : 0));
    }

    private void Raise(DragDropStatesEvent? kind)
    {
        (_dragDropStatesEventArgs.entry, _dragDropStatesEventArgs.stateInfo) = (_entry, _currentState);
        kind?.Invoke(this, _dragDropStatesEventArgs);
    }
}
