using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.Snake;

public sealed class WormLettersCheck : RoundCheck
{
    private const int MostLetters = 8;

    protected override string? FaultOf(EduGameArgs round, MetaGameData tables) => round.Task.Replace(" ", "").Length switch
    {
        0 => "there is nothing to eat",
        > MostLetters => $"the panel has room for {MostLetters} letters",
        _ => null,
    };
}
