using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Motions.Core.PointClick;

namespace Zuraverov.Childroom;

/// <summary>A drawer. What lies in it can only be reached while it is open.</summary>
public sealed class BedsideTableShelf : Component
{
    private bool _isShelfOpen;

    [FromScene] public MotionEntryPointClick pointClickEntry;
    [FromScene] public DragSnappingPoint[] snappings = [];
    [FromScene] public string animationKey = "onClick";
    [FromScene] public Animator animator;

    public event Action<BedsideTableShelf>? onShelfClick;

    public void ChangeShelfState()
    {
        _isShelfOpen = !_isShelfOpen;
        animator.Trigger(animationKey);
        Sync();
    }

    public void InvokeOnClick() => onShelfClick?.Invoke(this);

    protected override void OnCreated()
    {
        pointClickEntry.onClick += (_, _) =>
        {
            ChangeShelfState();
            InvokeOnClick();
        };
        Sync();
    }

    private void Sync()
    {
        foreach (var place in snappings)
        {
            place.allowSnap = _isShelfOpen;
            place.lockDragEntries = !_isShelfOpen;
        }
    }
}
