namespace RodIroze.Games.CatchFish;

public sealed class FishColor
{
    [FromScene] private string _colorId;
    [FromScene] private Color _color;

    public string ColorId => _colorId;

    public Color Color => _color;
}
