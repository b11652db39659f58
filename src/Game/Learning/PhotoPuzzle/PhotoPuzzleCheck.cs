using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.PhotoPuzzle;

public sealed class PhotoPuzzleCheck : RoundCheck
{
    protected override string? FaultOf(EduGameArgs round, MetaGameData tables) =>
        Enum.TryParse(round.Task, out PhotoType photo) && photo != PhotoType.None ? null : $"there is no photo '{round.Task}'";
}
