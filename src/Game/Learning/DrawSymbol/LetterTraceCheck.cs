using MetaGame;
using MetaGame.MiniGames;

namespace RodIroze.Games.DrawSymbol;

public sealed class LetterTraceCheck : RoundCheck
{
    protected override string? FaultOf(EduGameArgs round, MetaGameData tables)
    {
        if (round.Task == "")
            return "there is nothing to write";
        string symbol = OutlineLetterScenario.SymbolOf(round.Task);
        return Assets.Get<SymbolsConfig>("Symbols")!.GetSymbolGO(symbol) == null ? $"nobody can write '{symbol}'" : null;
    }
}
