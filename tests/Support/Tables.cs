using MetaGame;
using Quarn.Sheets.Api;

namespace Tests;

/// <summary>The program's own tables, read without the program.</summary>
internal static class Tables
{
    public static MetaGameData Read()
    {
        World.Reset();
        return new MetaGameData(Assets.Get<RawSheetDocumentReadonly>("Meta")!, Assets.Get<RawSheetDocumentReadonly>("Tasks")!,
            new MiniGamesUserSave(), new TutorialsUserSave());
    }

    /// <summary>Each line of each task: what one round of a game is played with.</summary>
    public static string[] Rounds(this MetaGameData tables, string sheet, string language = "en")
    {
        var table = tables.FindMiniGameDataBase(sheet)!;
        var column = table.FindColumn(MetaGameData.TaskColumn + language) ?? table.FindColumn(MetaGameData.TaskColumn)!;
        return [.. table.Rows.SelectMany(row => row.ValueOf(column)!.Split('\n'))];
    }
}
