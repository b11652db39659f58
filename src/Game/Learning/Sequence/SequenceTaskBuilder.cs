using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.Sequence;

/// <summary>Looks up the washing that the task text names.</summary>
public sealed class SequenceTaskBuilder : Component
{
    [FromScene] private string _sheetName = "PosledovatelnostTask";
    [Inject] private MetaGameData _metaGameData;

    public void BuildTask(EduGameArgs args, SequenceTask task)
    {
        var row = _metaGameData.GetDatabaseRowByTask<SequenceTaskData>(_sheetName, args.Task);
        task.Setup(row.Sequence);
        if (task.IsComplete())
            throw new InvalidOperationException($"No sock is missing in '{args.Task}' of the sheet '{_sheetName}'");
    }
}
