using Utils.Motions.Core.DragDrop.Snapping;
using Zuraverov.Things;

/// <summary>Shuts by itself. What is behind it can only be reached while it is open.</summary>
public sealed class WashstandDoor : HouseSwitch
{
    /// <summary>The place behind it.</summary>
    [FromScene] public DragSnappingBase snapTargetInside;

    /// <summary>Open, it is out of the way of who reaches inside.</summary>
    [FromScene] private Vector3 _openCenter = new(0.7f, 0, 0), _openSize = new(0.6f, 1, 0.3f);
    [FromScene] private Collider _collider;

    public WashstandDoor() => closingTimer = 6;

    public override void Init()
    {
        base.Init();
        Sync();
    }

    protected override void Set(bool open)
    {
        base.Set(open);
        Sync();
    }

    private void Sync()
    {
        snapTargetInside.allowSnap = IsOpen();
        snapTargetInside.lockDragEntries = !IsOpen();
        // Without a size it covers the whole door.
        (_collider.Center, _collider.Size) = IsOpen() ? (_openCenter, _openSize) : default;
    }
}
