namespace RodIroze.Games.LogicalSquare;

/// <summary>The figures that make up one square.</summary>
public sealed class Set
{
    [FromScene] private string _setId = "";
    [FromScene] private List<Combination> _combinations = [];

    public List<Combination> Combinations => _combinations;

    public Combination GetFigure(string id) =>
        _combinations.Find(it => it.ID == id) ?? throw new InvalidOperationException($"The set '{_setId}' has no figure '{id}'");
}
