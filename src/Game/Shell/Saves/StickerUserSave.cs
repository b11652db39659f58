namespace MetaGame;

/// <summary>The stickers that the child has pasted into its books.</summary>
public sealed class StickerUserSave : StringsUserSave
{
    public bool IsStickerPasted(string stickerId) => HasValue(stickerId);

    public void PasteSticker(string stickerId)
    {
        AddValue(stickerId);
        Save();
    }
}
