using Quarn.Sheets;

namespace MetaGame;

/// <summary>A sticker book and how many stickers it holds.</summary>
public sealed class StickerBookData
{
    public const string StickerBookSheetName = "StickerRewards";

    [ColumnName("StickerBookId")] public string StickerBookId { get; private set; } = "";

    [ColumnName("StickersCount")] public int StickersCount { get; private set; }
}
