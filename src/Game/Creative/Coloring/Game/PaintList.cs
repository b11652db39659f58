namespace CreativeGames.Games.Coloring;

/// <summary>Paints of a kind, in the order in which they lie there.</summary>
public sealed class PaintList : Asset
{
    [FromScene] private List<PaintChoice> _paints = [];

    public IReadOnlyList<PaintChoice> Paints => _paints;
}
