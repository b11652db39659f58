namespace RodIroze.Games.Puzzle;

/// <summary>One of them is chosen; at first the one with the fewest pieces.</summary>
public sealed class PuzzleDifficultyButtons : Component
{
    [FromScene] private List<PuzzleDifficultyButton> _buttons = [];
    [FromScene] private int _first = 4;

    public event Action<int>? OnClickCallBack;

    protected override void OnCreated()
    {
        foreach (var button in _buttons)
        {
            button.onButtonDown += Highlight;
            // Another finger may have pressed another one meanwhile.
            button.onButtonClicked += Highlight;
            button.onButtonClicked += count => OnClickCallBack?.Invoke(count);
        }
        Highlight(_first);
    }

    private void Highlight(int count) => _buttons.ForEach(button => button.SetHighlighted(button.Count == count));
}
