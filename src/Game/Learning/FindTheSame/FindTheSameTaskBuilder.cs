using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.FindTheSame;

/// <summary>Looks up the round that the task text names.</summary>
public sealed class FindTheSameTaskBuilder : Component
{
    [FromScene] private string _sheetName = "FindTheSameTasks";
    [Inject] private MetaGameData _metaGameData;

    public void BuildTask(EduGameArgs args, FindTheSameTask task)
    {
        var row = _metaGameData.FindDatabaseRowByTask<FindTheSameTaskData>(_sheetName, args.Task)
            ?? throw new InvalidOperationException($"No row '{args.Task}' in the sheet '{_sheetName}'");
        task.Setup(row.Slots, row.Count, row.Difficulty);
    }
}
