namespace RodIroze.Games.Snake;

/// <summary>A row of dots that light up one after the other.</summary>
public sealed class UISnakeTaskColorsController : UISnakeTaskControllerBase
{
    [FromScene] private List<SnakeColorIndicator> _colorIndicators = [];

    public override void SetContent(SnakeItemSettings[] units)
    {
        for (int i = 0; i < units.Length; i++)
            _colorIndicators[i].SetContent(units[i]);
    }

    public override void SetCurrentIndex(int currentIndex)
    {
        for (int i = 0; i < _colorIndicators.Count; i++)
            _colorIndicators[i].SetVisible(i < currentIndex);
    }
}
