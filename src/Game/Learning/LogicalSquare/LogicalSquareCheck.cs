using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.LogicalSquare;

public sealed class LogicalSquareCheck : RoundCheck
{
    // With six open cells two rows may change places: there would be two solutions.
    private const int MostGaps = 5;

    protected override string? FaultOf(EduGameArgs round, MetaGameData tables)
    {
        if (tables.FindDatabaseRowByTask<LogicalSquareTaskData>("LogicalSquareTasks", round.Task) is not { } row)
            return "the sheet LogicalSquareTasks has no such task";
        if (row.Gaps is < 1 or > MostGaps)
            return $"{row.Gaps} cells are open, and 1 to {MostGaps} may be";
        return Assets.Get<DropPartCombinationConfig>("Cakes")!.GetSets(row.Difficulty).Count == 0 ? $"there are no figures '{row.Difficulty}'" : null;
    }
}
