using Quarn.Patterns.EventBus;

namespace RodIroze.Games.ComparingNumbers;

/// <summary>The empty place between the numbers. It reports the sign that is dropped on it.</summary>
public sealed class DropField : Component, IDropTarget
{
    [Inject] private IEventBus _eventBus;
    private ComparingNumbersBusEvent _event;

    public void OnDrop(Pointer pointer) => _eventBus.Send(new ComparingNumbersBusEvent(_event.Id, true, null));

    protected override void OnCreated() => _eventBus.Subscribe<ComparingNumbersBusEvent>(Remember);

    protected override void OnDestroyed() => _eventBus.UnSubscribe<ComparingNumbersBusEvent>(Remember);

    private void Remember(ComparingNumbersBusEvent e) => _event = e;
}
