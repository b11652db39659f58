namespace RodIroze.Games.Snake;

public sealed class FoodTextView : Component, ISnakeUnitView
{
    [FromScene] private Text _text;
    [Inject] private EduColorWormContentConfig _contentConfig;

    public void SetContentUnit(SnakeItemSettings unit)
    {
        _text.Value = unit.Letter.ToUpperInvariant();
        Object.LocalPosition = new Vector3(_contentConfig.GetFood(unit.Color).LetterOffset, Object.LocalPosition.Z);
    }
}
