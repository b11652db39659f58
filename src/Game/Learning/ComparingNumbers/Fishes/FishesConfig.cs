namespace RodIroze.Games.ComparingNumbers.Fishes;

/// <summary>The kinds of fish, which take turns.</summary>
public sealed class FishesConfig : Asset
{
    [FromScene] private List<FishElement> _fishes = [];
    private int _index;

    public FishView? GetNextFish() => _fishes.Count == 0 ? null : _fishes[_index++ % _fishes.Count].FishTemplate;
}
