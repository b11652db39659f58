using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.FindTheSame;

public sealed class FindTheSameCheck : RoundCheck
{
    private const int MostPairs = 3, MostSlots = 7;

    protected override string? FaultOf(EduGameArgs round, MetaGameData tables)
    {
        if (tables.FindDatabaseRowByTask<FindTheSameTaskData>("FindTheSameTasks", round.Task) is not { } row)
            return "the sheet FindTheSameTasks has no such task";
        if (row.Count is < 1 or > MostPairs || row.Slots < 2 * row.Count || row.Slots > MostSlots)
            return $"{row.Count} pairs on {row.Slots} pegs: there are 1 to {MostPairs} pairs on 2 to {MostSlots} pegs";
        var set = Assets.Get<SocksSetsConfig>("Socks")!.Sets.Find(set => set.SetId == row.Difficulty.Split(';')[0]);
        return set == null || set.Socks.DistinctBy(sock => sock.Id).Count() < row.Slots - row.Count ? $"the socks '{row.Difficulty}' are too few" : null;
    }
}
