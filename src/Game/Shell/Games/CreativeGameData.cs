using Quarn.Sheets;

namespace MetaGame;

/// <summary>A creative game. Each has a sheet of its own, named by its id.</summary>
public sealed class CreativeGameData : IGameData
{
    public const string CreativeGamesSheetName = "GiftBouquet";

    [ColumnName("ID")] public string GameId { get; private set; } = "";
}
