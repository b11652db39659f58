namespace RodIroze.Games.Snake;

/// <summary>The worm has the colour of its task.</summary>
public sealed class WormPartView : Component, ISnakeUnitView
{
    [FromScene] private Picture _picture;
    [Inject] private EduColorWormContentConfig _contentConfig;

    public void SetContentUnit(SnakeItemSettings unit) => _picture.Color = _contentConfig.GetFood(unit.Color).FoodColor;
}
