namespace CreativeGames.Games.Coloring;

/// <summary>A tool beside the paper. It shows what the child has chosen for it.</summary>
public sealed class ColoringToolButton : Component, IClickable
{
    [FromScene] private Animator _animator;
    [FromScene] private Speaker _speaker;
    [FromScene] private PaintLook _look;
    [FromScene] private ToolOptions _options = new();
    /// <summary>What the case holds for it. None: the case stays shut.</summary>
    [FromScene] private PaintShelf? _contents;
    private ColoringItemButton? _chosen;

    public event Action<ColoringToolButton>? Clicked;

    public ToolOptions Options => _options;

    public PaintShelf? Contents => _contents;

    public ColoringItemButton? Chosen
    {
        get => _chosen;
        set
        {
            _chosen = value;
            if (value != null)
                _look.Show(value.Choice);
        }
    }

    public void SetSelected(bool value) => _animator.Set("Selected", value);

    public void PlaySound() => _speaker.Play();

    public void OnPointerClick(Pointer pointer) => Clicked?.Invoke(this);
}
