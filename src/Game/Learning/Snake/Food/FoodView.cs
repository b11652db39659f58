namespace RodIroze.Games.Snake;

public sealed class FoodView : Component, ISnakeUnitView
{
    [FromScene] private Picture _picture;
    [Inject] private EduColorWormContentConfig _contentConfig;

    public void SetContentUnit(SnakeItemSettings unit) => _picture.Sprite = _contentConfig.GetFood(unit.Color).FoodSprite;
}
