using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.StarsFigures;

public sealed class StarsCatchCheck : RoundCheck
{
    protected override string? FaultOf(EduGameArgs round, MetaGameData tables) =>
        round.Database != "Figures" && round.Task.Split(' ').Distinct().Count() < 2 ? "all stars would be right" : null;
}
