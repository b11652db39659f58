using MetaGame;
using MetaGame.MiniGames;
using RodIroze.Games.CatchFish;

namespace RodIroze.Games.Snake;

public sealed class WormColorsCheck : RoundCheck
{
    protected override string? FaultOf(EduGameArgs round, MetaGameData tables) =>
        CatchFishCheck.Colors.Contains(round.Task) ? null : $"no root is '{round.Task}'";
}
