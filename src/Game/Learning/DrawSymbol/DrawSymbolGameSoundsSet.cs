namespace RodIroze.Games.DrawSymbol;

public sealed class DrawSymbolGameSoundsSet : Asset
{
    [FromScene] private Sound? _click;
    [FromScene] private Sound? _success;
    [FromScene] private Sound? _success2;
    [FromScene] private Sound? _finishRound;
    [FromScene] private Sound? _mix;

    public Sound? Click => _click;

    public Sound? Success => _success;

    public Sound? Success2 => _success2;

    public Sound? FinishRound => _finishRound;

    public Sound? Mix => _mix;
}
