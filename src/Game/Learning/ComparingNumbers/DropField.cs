using Quarn.Patterns.EventBus;

namespace RodIroze.Games.ComparingNumbers;

/// <summary>The empty place between the numbers. It reports the sign that is dropped on it.</summary>
public sealed class DropField : Component, IDropTarget
{
    [Inject] private IEventBus _eventBus;

    public void OnDrop(Pointer pointer)
    {
        if (LooseThing.InHand<Sign>(pointer) is { } sign)
            _eventBus.Send(new ComparingNumbersBusEvent(sign.GetId(), true, null));
    }
}
