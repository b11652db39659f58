namespace RodIroze.Games.Snake;

/// <summary>A place for one thing that the worm is to eat. It has a breath of the colour that will fill it.</summary>
public sealed class SnakeColorIndicator : Component
{
    [FromScene] private Picture _place;
    [FromScene] private float _paleness = 0.55f;
    [FromScene] private Picture _colorSprite;
    [FromScene] private Particles _particle;
    [Inject] private EduColorWormContentConfig _contentConfig;

    public void SetContent(SnakeItemSettings unit)
    {
        var food = _contentConfig.GetFood(unit.Color);
        _colorSprite.Sprite = food.IndicatorSprite;
        _place.Color = Color.Mix(food.FoodColor, Color.White, _paleness);
    }

    public void SetVisible(bool visible)
    {
        if (visible && !_colorSprite.Enabled)
            _particle.Play();
        _colorSprite.Enabled = visible;
    }
}
