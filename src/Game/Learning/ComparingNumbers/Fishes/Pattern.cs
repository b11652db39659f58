namespace RodIroze.Games.ComparingNumbers.Fishes;

public sealed class Pattern
{
    [FromScene] private int _count;
    [FromScene] private TargetsPattern _patternTemplate;

    /// <summary>The size of the group that stands like this.</summary>
    public int Count => _count;

    public TargetsPattern PatternTemplate => _patternTemplate;
}
