namespace RodIroze.Games.Snake;

public sealed class UISnakeTaskTextController : UISnakeTaskControllerBase
{
    [FromScene] private UISnakeTaskTextVew _taskText;

    public override void SetContent(SnakeItemSettings[] units) => _taskText.SetContent([.. units.Select(unit => unit.Letter.ToUpperInvariant())]);

    public override void SetCurrentIndex(int currentIndex) => _taskText.SetCurrentIndex(currentIndex);

    public void Present() => _taskText.Present();
}
