namespace Utils.PointersEvents.Internal;

/// <summary>A listener with what it has heard last of each finger.</summary>
internal class PointerEventsHandler(IPointerEventsListener listener, PointerEventsListenerConfig config)
{
    private readonly PointerEvent[] _lastEvents = new PointerEvent[PointerFilterHelper.allFilters.Length];

    public PointerEventsFilter filter { get; } = new();

    public PointerEventsListenerConfig config { get; } = config;

    public IPointerEventsListener listener { get; } = listener;

    public void Listen(PointerEvent e)
    {
        ref var last = ref _lastEvents[e.pointer.Index()];
        e = config.converter.Invalidate(e);
        if (last.type != PointerEventType.None)
            e.direction = e.cursor - last.cursor;
        last = e;
        Tell(e);
    }

    /// <summary>All fingers that it follows, as if they had just done this.</summary>
    public void ListenLastEvents(PointerEventType type)
    {
        foreach (var last in _lastEvents)
            if (last.type is PointerEventType.Start or PointerEventType.Move)
                Tell(config.converter.Invalidate(last) with { type = type });
    }

    public void ClearLastEvent(PointerFilter pointer) => _lastEvents[pointer.Index()].type = PointerEventType.None;

    public void ClearLastEvents() => Array.Clear(_lastEvents);

    public void Update(float dt)
    {
        try
        {
            listener.UpdateItem(dt, filter);
        }
        catch (Exception error)
        {
            Log.Error(error, listener);
        }
    }

    // The others must hear of the finger all the same, or they would hold it for ever.
    private void Tell(PointerEvent e)
    {
        try
        {
            listener.Listen(e, filter);
        }
        catch (Exception error)
        {
            Log.Error(error, listener);
        }
    }
}
