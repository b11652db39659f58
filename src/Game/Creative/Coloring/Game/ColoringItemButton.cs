namespace CreativeGames.Games.Coloring;

/// <summary>A colour, a pattern or a stamp in the case.</summary>
public sealed class ColoringItemButton : Component, IClickable
{
    [FromScene] private Animator _animator;
    [FromScene] private Speaker _speaker;
    [FromScene] private PaintLook _look;

    public event Action<ColoringItemButton>? Clicked;

    public PaintChoice Choice { get; private set; } = new();

    public void Init(PaintChoice choice)
    {
        Choice = choice;
        _look.Show(choice);
    }

    public void SetSelected(bool value) => _animator.Set("Selected", value);

    public void OnPointerClick(Pointer pointer)
    {
        _speaker.Play();
        Clicked?.Invoke(this);
    }
}
