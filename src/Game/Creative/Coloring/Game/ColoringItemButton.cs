namespace CreativeGames.Games.Coloring;

/// <summary>A colour, a pattern or a stamp in the case.</summary>
public sealed class ColoringItemButton : Component, IClickable
{
    [FromScene] private Animator _animator;
    [FromScene] private Speaker _speaker;
    [FromScene] private PaintChoice _choice = new();

    public event Action<ColoringItemButton>? Clicked;

    public PaintChoice Choice => _choice;

    public void SetSelected(bool value) => _animator.Set("Selected", value);

    public void OnPointerClick(Pointer pointer)
    {
        _speaker.Play();
        Clicked?.Invoke(this);
    }
}
