namespace CreativeGames.Games.StickerBook;

/// <summary>The picture of a sticker is the same on its card, in the hand and in its book.</summary>
public static class StickerPreview
{
    public static string Address(string stickerId) => $"stickers_preview/{stickerId.ToLowerInvariant()}_preview.png";
}
