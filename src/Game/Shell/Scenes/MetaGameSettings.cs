using Quarn.Sheets;

namespace MetaGame;

public sealed class MetaGameSettings
{
    /// <summary>The music of the main menu and the submenus.</summary>
    [ColumnName("MainManuTrack")] public string? MainManuTrack { get; private set; }
}
