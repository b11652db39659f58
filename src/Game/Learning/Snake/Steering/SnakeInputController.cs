using Quarn.Controls.Layout;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Snake;

/// <summary>Fingers on the earth.</summary>
public sealed class SnakeInputController : Component
{
    [FromScene] private LayoutRectPointerEvents _pointerEvents;
    [FromScene] private LayoutRectDragEvents _dragEvents;
    [Inject] private IEventBus _eventBus;

    protected override void OnCreated()
    {
        _pointerEvents.Down += args => _eventBus.Send(new SnakeInputEvent(PointOf(args)));
        _pointerEvents.Up += Stop;
        _pointerEvents.Click += args => _eventBus.Send(new SnakeShortInputEvent(PointOf(args)));
        _dragEvents.Drag += args => _eventBus.Send(new SnakeInputEvent(PointOf(args)));
    }

    private void Stop(LayoutPointerEventArgs args)
    {
        // Another finger may still show the way.
        if (!Pointers.Down.Any(finger => finger != args.EventData && finger.Pressed == args.EventData.Pressed))
            _eventBus.Send(new SnakeStopInputEvent(PointOf(args)));
    }

    private static Vector2 PointOf(LayoutPointerEventArgs args) => new(args.Point.X, args.Point.Y);
}
