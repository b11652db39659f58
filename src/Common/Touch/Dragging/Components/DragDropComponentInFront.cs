namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>For flat rooms. In the hand the thing is drawn over all others; let go, over those that were let go before, and fingers feel it so too. It falls at the depth at which it stood first.</summary>
[Needs(typeof(SortGroup))]
public class DragDropComponentInFront : DragDropComponent, IMotionEntryDragDropInject
{
    private const int Lift = 10000, Layers = 200;

    // A hair, so that all still meet in the plane of the picture.
    private const float LayerDepth = 0.001f;

    [FromScene] private MotionListenerInteractions _touch;

    private SortGroup _group;
    private int _first;
    private float _depth;

    public void Inject(MotionEntryDragDropBase entry)
    {
        _group = Object.Get<SortGroup>()!;
        (_first, _depth) = (_group.Order, Object.Position.Z);
        entry.onStart += (_, _) => _group.Order = _first + Lift;
        entry.onFinish += (_, _) => Drop();
    }

    public override void Init() => Drop();

    private void Drop()
    {
        int place = ++_touch.Dropped;
        _group.Order = _first + place % Lift;
        Object.Position = Object.Position with { Z = _depth - place % Layers * LayerDepth };
    }
}
