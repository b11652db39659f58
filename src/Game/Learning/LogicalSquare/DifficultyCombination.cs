namespace RodIroze.Games.LogicalSquare;

/// <summary>Sets that are equally hard to tell apart.</summary>
public sealed class DifficultyCombination
{
    [FromScene] private string _difficulty = "";
    [FromScene] private List<Set> _sets = [];

    public string Difficulty => _difficulty;

    public List<Set> Sets => _sets;
}
