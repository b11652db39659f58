namespace Utils.Motions.Core.DragDrop;

/// <summary>A kind of thing, such as food. Only the file counts, not what it says.</summary>
public class DragEntryCategory : Asset
{
    /// <summary>Older things of this kind fall to what lies below the finger.</summary>
    [FromScene] public bool raycastFloor;
}
