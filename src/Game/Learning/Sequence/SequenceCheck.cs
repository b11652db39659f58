using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.Sequence;

public sealed class SequenceCheck : RoundCheck
{
    private const int Pegs = 7;

    protected override string? FaultOf(EduGameArgs round, MetaGameData tables)
    {
        if (tables.FindDatabaseRowByTask<SequenceTaskData>("PosledovatelnostTask", round.Task) is not { } row)
            return "the sheet PosledovatelnostTask has no such task";
        var task = new SequenceTask();
        task.Setup(row.Sequence);
        var known = Assets.Get<SocksTierConfig>("SockTiers")!.Socks.Select(sock => sock.ID).ToHashSet();
        if (task.CorrectSequence.FirstOrDefault(sock => !known.Contains(sock)) is { } unknown)
            return $"there is no sock '{unknown}'";
        return task.CorrectSequence.Length != Pegs || task.IsComplete() ? $"{Pegs} socks hang there, and some of them are missing" : null;
    }
}
