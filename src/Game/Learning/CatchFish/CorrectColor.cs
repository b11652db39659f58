namespace RodIroze.Games.CatchFish;

/// <summary>The big fish in one colour.</summary>
public sealed class CorrectColor : Component
{
    [FromScene] private string _colorId;

    public string ColorId => _colorId;
}
