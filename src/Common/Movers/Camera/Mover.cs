using Utils.PointersEvents;
using Velko.Asyncs;

namespace Utils.Movers.Core.CameraMove;

public delegate void MoverEvent(Mover sender, MoverEventArgs e);

/// <summary>Filled anew for each event.</summary>
public class MoverEventArgs
{
    public PointerEvent pointerEvent;
    public PointerEventsFilter filter = null!;
}

/// <summary>Slides a view freely along one line.</summary>
public class Mover(IMoverClient client) : DragMoverBase(client)
{
    private readonly MoverEventArgs _moverEventArgs = new();
    private float _targetVelocity, _actualVelocity;

    public MoverConfig config = new();

    public event MoverEvent? onStart;

    public event MoverEvent? onMove;

    public event MoverEvent? onFinish;

    public event MoverEvent? onCancel;

    protected override DragConfig dragConfig => config;

    public override void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        // A real finger takes over from one that only seems to be there.
        if (config.mode == MoverMode.Emulator && e.type == PointerEventType.Start)
            config.mode = MoverMode.Motions;
        if (enabled && !isFlying && config.mode == MoverMode.Motions)
            Handle(e, filter);
    }

    /// <summary>For hands that show how it is done.</summary>
    public void Emulate(PointerEvent e, PointerEventsFilter filter)
    {
        if (enabled && !isFlying && config.mode == MoverMode.Emulator)
            Handle(e, filter);
    }

    public override void UpdateItem(float dt, PointerEventsFilter filter)
    {
        if (!enabled || isFlying || config.mode == MoverMode.None)
            return;
        _actualVelocity += (_targetVelocity - _actualVelocity) * Math.Clamp(config.inertiaK * dt, 0, 1);
        _targetClientPosition = TrimConstrains(config.mode == MoverMode.Manual ? config.manualPosition : _targetClientPosition + _actualVelocity * config.scale * dt);
        Ease(dt);
    }

    public void SetTarget(float value, bool animate)
    {
        _targetClientPosition = TrimConstrains(value);
        if (!animate)
            client.clientPosition = _targetClientPosition;
    }

    public AsyncState MoveTo(float value, float duration) => MoveClient(value, duration);

    /// <summary>Softly farther than it was about to go.</summary>
    public void MoveBy(float way)
    {
        if (enabled && !isFlying && config.mode == MoverMode.Motions)
            _targetClientPosition = TrimConstrainsBrutal(_targetClientPosition + way);
    }

    /// <summary>Screen heights a second.</summary>
    public float GetMoveVelocity() => _actualVelocity;

    /// <summary>It comes to this speed softly, and keeps it.</summary>
    public void SetMoveVelocity(float value) => _targetVelocity = value;

    protected virtual void InvokeEvent(MoverEvent? kind, PointerEvent e, PointerEventsFilter filter)
    {
        (_moverEventArgs.pointerEvent, _moverEventArgs.filter) = (e, filter);
        kind?.Invoke(this, _moverEventArgs);
    }

    private void Handle(PointerEvent e, PointerEventsFilter filter)
    {
        float cursor = client.getCursor(e);
        switch (e.type)
        {
            case PointerEventType.Start:
                filter.Listen(e.pointer);
                DragStart(cursor);
                InvokeEvent(onStart, e, filter);
                break;
            case PointerEventType.Move or PointerEventType.Idle:
                DragMove(cursor);
                if (_handled)
                    filter.Handle(e.pointer);
                InvokeEvent(onMove, e, filter);
                break;
            case PointerEventType.Finish:
                if (DragFinish(cursor) && config.snapping.Length > 0)
                    _targetClientPosition = config.snapping[Nearest(config.snapping, _targetClientPosition)];
                filter.Clear();
                InvokeEvent(onFinish, e, filter);
                break;
            case PointerEventType.Cancel:
                Cancel();
                filter.Clear();
                InvokeEvent(onCancel, e, filter);
                break;
        }
    }
}
