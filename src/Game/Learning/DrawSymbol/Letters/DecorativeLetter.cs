namespace RodIroze.Games.DrawSymbol;

/// <summary>Places a whole letter as decoration, in the jelly that the child likes.</summary>
public sealed class DecorativeLetter : Component
{
    /// <summary>In the same order as where the child chooses.</summary>
    [FromScene] private LetterBuilderArgs[] _letterBuilderArgs = [];
    [FromScene] private LetterFactory _letterFactory;

    public LetterController CreateLetter(string letter, int asset) => _letterFactory.Instantiate(letter, _letterBuilderArgs[asset], fill: true);
}
