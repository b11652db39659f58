using Utils.Motions.Core.DragDrop.Snapping;
using Zuraverov.Things;

/// <summary>Shuts by itself. What is behind it can only be reached while it is open.</summary>
public sealed class WashstandDoor : HouseSwitch
{
    /// <summary>The place behind it.</summary>
    [FromScene] public DragSnappingBase snapTargetInside;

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
    }
}
