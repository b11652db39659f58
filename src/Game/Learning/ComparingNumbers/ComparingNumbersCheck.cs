using MetaGame;
using MetaGame.MiniGames;
using RodIroze.Games.ComparingNumbers.Fishes;

namespace RodIroze.Games.ComparingNumbers;

public sealed class ComparingNumbersCheck : RoundCheck
{
    protected override string? FaultOf(EduGameArgs round, MetaGameData tables)
    {
        var task = new ComparingNumbersTask();
        task.Setup(round.Task, "");
        var (left, right) = (task.LeftNumber, task.RightNumber);
        if (round.Task != $"{left}{"<=>"[left.CompareTo(right) + 1]}{right}")
            return "it isn't a true comparison like 3<5";
        var patterns = Assets.Get<PatternsConfig>("ComparingNumbers/Patterns")!;
        return patterns.GetPatternTemplate(left) == null || patterns.GetPatternTemplate(right) == null ? "there are no groups of so many fish" : null;
    }
}
