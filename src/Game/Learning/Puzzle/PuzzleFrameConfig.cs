namespace RodIroze.Games.Puzzle;

/// <summary>The frames of the pictures: another one in each round.</summary>
public sealed class PuzzleFrameConfig : Asset
{
    [FromScene] private List<Sprite> _frames;
    [FromScene] private int _index;

    public Sprite NextFrame()
    {
        _index = (_index + 1) % _frames.Count;
        return _frames[_index];
    }
}
