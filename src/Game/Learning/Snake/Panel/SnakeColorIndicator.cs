namespace RodIroze.Games.Snake;

public sealed class SnakeColorIndicator : Component
{
    [FromScene] private Picture _colorSprite;
    [FromScene] private Particles _particle;
    [Inject] private EduColorWormContentConfig _contentConfig;

    public void SetContent(SnakeItemSettings unit) => _colorSprite.Sprite = _contentConfig.GetFood(unit.Color).IndicatorSprite;

    public void SetVisible(bool visible)
    {
        if (visible && !_colorSprite.Enabled)
            _particle.Play();
        _colorSprite.Enabled = visible;
    }
}
