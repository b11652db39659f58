using Quarn.Sheets;

namespace CreativeGames.Games.StickerBook;

/// <summary>A sticker book as its own scene and the shelf of books know it.</summary>
public sealed class StickerBookMetaGameData
{
    [ColumnName("StickerBookId")] public string StickerBookId { get; private set; } = "";

    [ColumnName("StickersCount")] public int StickersCount { get; private set; }

    /// <summary>The track that is played in the book.</summary>
    [ColumnName("Music")] public string Music { get; private set; } = "";
}
