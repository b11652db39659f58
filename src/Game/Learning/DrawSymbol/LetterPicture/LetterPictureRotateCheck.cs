using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.DrawSymbol;

public class LetterPictureRotateCheck : RoundCheck
{
    protected override string? FaultOf(EduGameArgs round, MetaGameData tables) =>
        round.Task is [var symbol] && char.IsLetterOrDigit(symbol) ? null : "one letter or digit has a picture";
}
