using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.LogicalSquare;

/// <summary>Looks up how hard the square is that the task text names, and draws a pattern for it.</summary>
public sealed class LogicalSquareTaskBuilder : Component
{
    [FromScene] private string _taskSheetName = "LogicalSquareTasks";
    [FromScene] private string _combineSheetName = "LogicalSquareCombinations";
    [Inject] private MetaGameData _metaGameData;

    public void BuildTask(EduGameArgs args, LogicalSquareTask task)
    {
        var row = _metaGameData.GetDatabaseRowByTask<LogicalSquareTaskData>(_taskSheetName, args.Task);
        var patterns = _metaGameData.FindMiniGameDataBase(_combineSheetName)?.Rows
            ?? throw new InvalidOperationException($"No sheet '{_combineSheetName}'");
        task.Setup(patterns[Dice.Int(0, patterns.Length)].Values[1], row.Difficulty, row.Gaps);
    }
}
