namespace Velko.Mechanics.DragDrop;

/// <summary>Filled anew for each event: copy what you want to keep.</summary>
public sealed class DragDropEventArgs(DragDropSender sender)
{
    /// <summary>Where the finger is.</summary>
    public Vector3 worldPosition;

    /// <summary>The one asked or chosen.</summary>
    public Area? receiver;

    public DragDropSender sender { get; } = sender;
}
