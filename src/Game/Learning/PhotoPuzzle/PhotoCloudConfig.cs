namespace RodIroze.Games.PhotoPuzzle;

public sealed class PhotoCloudConfig : Asset
{
    [FromScene] private List<Cloud> _clouds = [];

    public IReadOnlyList<Cloud> Clouds => _clouds;
}
