namespace RodIroze.Games.PhotoPuzzle;

/// <summary>The strips of all pictures. Swipes go through them in this order.</summary>
public sealed class PhotoSlotConfig : Asset
{
    [FromScene] private List<Slot> _slots = [];

    public IReadOnlyList<Slot> Slots => _slots;
}
