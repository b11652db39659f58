using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.Hide;

public class HideLettersCheck : RoundCheck
{
    private const int MostFireflies = 7;

    protected override string? FaultOf(EduGameArgs round, MetaGameData tables)
    {
        var task = new HideTask();
        task.Setup(round.Task);
        string[] all = [.. task.CorrectFireflies, .. task.WrongFireflies];
        return all.Length > MostFireflies ? $"there are {MostFireflies} bushes to hide behind, and {all.Length} fireflies"
            : task.CorrectFireflies.Intersect(task.WrongFireflies).Any() ? "some are right and wrong at once"
            : FaultOf(all);
    }

    protected virtual string? FaultOf(string[] fireflies) => fireflies.Any(it => it.Length != 1) ? "a lamp has room for one letter or digit" : null;
}
