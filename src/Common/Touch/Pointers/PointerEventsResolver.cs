using Utils.PointersEvents.Internal;

namespace Utils.PointersEvents;

/// <summary>Offers each finger to all listeners until one claims it. From then on only that one hears it, and the others are told that it is gone.</summary>
public class PointerEventsResolver
{
    private readonly Queue<PointerEvent> _moveEvents = new();
    private readonly List<PointerEventsHandler> _handlers = [], _lockers = [];
    private readonly PointersMap _map = new();
    private readonly PointerResolverEventArgs _pointerResolverEventArgs = new();

    public event PointerResolverEvent? onPointerEvent;

    public void AddListener(IPointerEventsListener listener, PointerEventsListenerConfig config) => _handlers.Add(new PointerEventsHandler(listener, config));

    public void RemoveListener(IPointerEventsListener listener) => _handlers.RemoveAll(it => it.listener == listener);

    /// <summary>For the next update. A ninth finger does nothing.</summary>
    public void ReportEvent(PointerEvent e)
    {
        e.pointer = _map.Map(e.id);
        if (e.pointer != PointerFilter.None)
            _moveEvents.Enqueue(e);
    }

    public void Update(float dt)
    {
        bool isIdle = _moveEvents.Count == 0 && !_map.IsEmpty();
        while (_moveEvents.TryDequeue(out var e))
            Dispatch(e);
        for (int i = 0; isIdle && i < _handlers.Count; i++)
            _handlers[i].ListenLastEvents(PointerEventType.Idle);
        for (int i = 0; i < _handlers.Count; i++)
            _handlers[i].Update(dt);
    }

    /// <summary>Nobody will hear how these touches go on.</summary>
    public void CancelAll()
    {
        for (int i = 0; i < _handlers.Count; i++)
        {
            _handlers[i].ListenLastEvents(PointerEventType.Cancel);
            _handlers[i].ClearLastEvents();
        }
        _moveEvents.Clear();
        _map.Clear();
    }

    private void Dispatch(PointerEvent e)
    {
        var owner = _handlers.Find(it => it.filter.IsHandled(e.pointer));
        if (owner != null)
            HandlerListen(owner, e);
        else
            owner = Offer(e);
        if (e.type != PointerEventType.Finish)
            return;
        owner?.ClearLastEvent(e.pointer);
        if (owner == null)
            foreach (var handler in _handlers)
                handler.ClearLastEvent(e.pointer);
        _map.Remove(e.id);
    }

    // Who holds a finger already has the first right to others.
    private PointerEventsHandler? Offer(PointerEvent e)
    {
        _lockers.Clear();
        foreach (var handler in _handlers)
            if (handler.config.handleAll && handler.filter.IsAnyHandled())
                _lockers.Add(handler);
        var candidates = _lockers.Count > 0 ? _lockers : _handlers;
        PointerEventsHandler? claimer = null;
        for (int i = 0; i < candidates.Count && claimer == null; i++)
        {
            if (!candidates[i].filter.AllowListen(e.pointer))
                continue;
            HandlerListen(candidates[i], e);
            if (candidates[i].filter.IsHandled(e.pointer))
                claimer = candidates[i];
        }
        if (claimer == null)
            return null;
        foreach (var handler in candidates)
        {
            if (handler == claimer || !handler.filter.AllowListen(e.pointer))
                continue;
            HandlerListen(handler, e with { type = PointerEventType.Cancel });
            handler.ClearLastEvent(e.pointer);
        }
        return claimer;
    }

    private void HandlerListen(PointerEventsHandler handler, PointerEvent e)
    {
        handler.Listen(e);
        _pointerResolverEventArgs.pointerEvent = e;
        _pointerResolverEventArgs.isHandled = handler.filter.IsHandled(e.pointer);
        _pointerResolverEventArgs.listener = handler.listener;
        onPointerEvent?.Invoke(this, _pointerResolverEventArgs);
    }
}
