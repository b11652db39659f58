using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping.Components;
using Utils.Motions.Core.PointClick.Components;

namespace Utils.Motions.Playground;

/// <summary>What lies in a drawer looks out behind its front, and is out of sight while the drawer is shut.</summary>
public class DrawerInside : SnappingReaction
{
    [FromScene] private PointClickComponentBoolState _drawer;
    [FromScene] private SortGroup _front;
    private MotionEntryDragDropBase? _entry;

    public override void Init() => _drawer.onOpen += isOpen =>
    {
        if (_entry != null)
            _entry.Object.Active = isOpen;
    };

    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent)
    {
        _entry = entry;
        _front.Order = entry.Object.Get<SortGroup>()!.Order + 1;
    }

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent) => (_entry, _front.Order) = (null, 0);
}
