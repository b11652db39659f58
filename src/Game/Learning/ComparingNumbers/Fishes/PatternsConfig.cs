namespace RodIroze.Games.ComparingNumbers.Fishes;

/// <summary>How groups of each size stand, so that their number is seen at a glance.</summary>
public sealed class PatternsConfig : Asset
{
    [FromScene] private List<Pattern> _patterns = [];

    public TargetsPattern? GetPatternTemplate(int count) => _patterns.Find(pattern => pattern.Count == count)?.PatternTemplate;
}
