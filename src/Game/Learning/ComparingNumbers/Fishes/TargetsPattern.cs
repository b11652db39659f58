namespace RodIroze.Games.ComparingNumbers.Fishes;

public sealed class TargetsPattern : Component
{
    [FromScene] private List<FishTarget> _targets;

    /// <summary>One place for each fish, in their order.</summary>
    public List<FishTarget> Targets => _targets;
}
