using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.Puzzle;

public sealed class PuzzleCheck : RoundCheck
{
    protected override string? FaultOf(EduGameArgs round, MetaGameData tables) =>
        Assets.Get<PuzzlePicture>(round.Task) == null ? $"there is no picture '{round.Task}'" : null;
}
