using Quarn.Sheets;

namespace MetaGame;

/// <summary>A mini game with a scene and rules of its own.</summary>
public sealed class LegacyGameData : IGameData
{
    public const string LegacyGameSheetName = "LegacyGames";

    [ColumnName("ID")] public string GameId { get; private set; } = "";
}
