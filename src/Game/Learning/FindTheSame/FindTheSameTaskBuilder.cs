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
        var row = _metaGameData.GetDatabaseRowByTask<FindTheSameTaskData>(_sheetName, args.Task);
        task.Setup(row.Slots, row.Count, row.Difficulty);
    }
}
