using MetaGame.MiniGames;
using Quarn.Sheets.Api;

namespace MetaGame;

/// <summary>
/// Chooses the task of one start of a game: row after row, one for each completed run, and by chance when all were played.
/// </summary>
/// <param name="game">Passes over the rows that it can't play.</param>
public sealed class EduGameTaskBuilder(
    MetaGameData metaGameData, string databaseName, string contentId, string languageCode, int runIndex, bool shuffle, MiniGameData? game = null)
{
    public string Database => databaseName;

    /// <summary>The task text, or an empty one when there is no row for it, or the game needs none.</summary>
    public string BuildTask()
    {
        if (databaseName == "")
            return "";
        string[] tasks = GetTasks();
        if (tasks.Length > 0)
            return tasks[runIndex < tasks.Length && !shuffle ? runIndex : Dice.Int(0, tasks.Length)];
        Log.Error($"No task for the game sheet '{databaseName}' in the language '{languageCode}'");
        return "";
    }

    private string[] GetTasks()
    {
        var sheet = metaGameData.FindMiniGameDataBase(databaseName + languageCode) ?? metaGameData.FindMiniGameDataBase(databaseName);
        var column = sheet?.FindColumn(MetaGameData.TaskColumn + languageCode) ?? sheet?.FindColumn(MetaGameData.TaskColumn);
        if (sheet == null || column == null)
            return [];
        var tasks = new List<string>();
        foreach (var row in GetContentRows(sheet))
        {
            string task = row.ValueOf(column)?.Trim() ?? "";
            if (FaultOf(task) is { } fault)
                metaGameData.Report($"{row.Place}, column {column.Name}", fault);
            else
                tasks.Add(task);
        }
        return [.. tasks];
    }

    private TableRowReadonly[] GetContentRows(RawSheetReadonly sheet)
    {
        var column = contentId == "" ? null : sheet.FindColumn(MetaGameData.ContentColumn);
        return column == null
            ? sheet.Rows
            : [.. sheet.Rows.Where(row => string.Equals(row.ValueOf(column), contentId, StringComparison.InvariantCultureIgnoreCase))];
    }

    private string? FaultOf(string task)
    {
        if (task == "")
            return "there is no task";
        foreach (var round in game?.PlanRounds(task) ?? [])
            if (RoundCheck.FaultOf(round.Scene, new EduGameArgs { Task = round.Task, Database = databaseName }, metaGameData) is { } fault)
                return $"'{round.Task}' can't be played: {fault}";
        return null;
    }
}
