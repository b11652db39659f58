namespace RodIroze.Games.ComparingNumbers.Fishes;

public sealed class FishElement
{
    [FromScene] private FishView _fishTemplate;

    public FishView FishTemplate => _fishTemplate;
}
