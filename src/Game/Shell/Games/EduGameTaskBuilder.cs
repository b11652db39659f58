using Quarn.Sheets.Api;

namespace MetaGame;

/// <summary>
/// Chooses the task of one start of a game: row after row, one for each completed run, and by chance when all were played.
/// </summary>
public sealed class EduGameTaskBuilder(
    MetaGameData metaGameData, string databaseName, string contentId, string languageCode, int runIndex, bool shuffle)
{
    public string Database => databaseName;

    /// <summary>The task text, or an empty one when there is no row for it.</summary>
    public string BuildTask()
    {
        var sheet = metaGameData.FindMiniGameDataBase(databaseName + languageCode) ?? metaGameData.FindMiniGameDataBase(databaseName);
        var rows = sheet == null ? [] : GetContentRows(sheet);
        var column = sheet?.FindColumn(MetaGameData.TaskColumn + languageCode) ?? sheet?.FindColumn(MetaGameData.TaskColumn);
        string? task = rows.Length == 0 || column == null ? null
            : rows[runIndex < rows.Length && !shuffle ? runIndex : Dice.Int(0, rows.Length)].ValueOf(column);
        if (string.IsNullOrEmpty(task))
            Log.Error($"No task for the game sheet '{databaseName}' in the language '{languageCode}'");
        return task ?? "";
    }

    private TableRowReadonly[] GetContentRows(RawSheetReadonly sheet)
    {
        var column = contentId == "" ? null : sheet.FindColumn(MetaGameData.ContentColumn);
        return column == null
            ? sheet.Rows
            : [.. sheet.Rows.Where(row => string.Equals(row.ValueOf(column), contentId, StringComparison.InvariantCultureIgnoreCase))];
    }
}
