using Utils.Motions.Core;
using Utils.Motions.Core.Handler;
using Utils.PointersEvents;

namespace Utils.Motions;

/// <summary>One finger with the thing that it touched.</summary>
public class MotionContainer(MotionEntry entry, MotionEventHandler eventHandler)
{
    private readonly PointerEventsQueue _events = new();

    public MotionEntry entry { get; } = entry;

    public bool isHandled => eventHandler.handled;

    public void OnCreate(PointerEvent e) => eventHandler.OnCreateContainer(e);

    public void Listen(PointerEvent e)
    {
        if (entry.isBusy)
        {
            _events.Add(e);
            return;
        }
        _events.Execute(ExecuteEvent);
        ExecuteEvent(e);
    }

    public void ExecuteEvent(PointerEvent e) => eventHandler.ExecuteEvent(e);

    public void Dispose(PointerEvent e) => eventHandler.OnDisposeContainer(e);
}
