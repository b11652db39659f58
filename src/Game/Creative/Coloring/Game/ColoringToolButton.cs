namespace CreativeGames.Games.Coloring;

/// <summary>A tool beside the paper.</summary>
public sealed class ColoringToolButton : Component, IClickable
{
    [FromScene] private Animator _animator;
    [FromScene] private Speaker _speaker;
    [FromScene] private ToolOptions _options = new();
    /// <summary>What the case holds for it. None: the case stays shut.</summary>
    [FromScene] private SceneObject? _contents;

    public event Action<ColoringToolButton>? Clicked;

    public ToolOptions Options => _options;

    public SceneObject? Contents => _contents;

    public List<ColoringItemButton> Items { get; private set; } = [];

    public ColoringItemButton? Chosen { get; set; }

    public void Initialize()
    {
        Items = _contents?.FindAll<ColoringItemButton>(inactive: true) ?? [];
        Chosen = Items.FirstOrDefault();
    }

    public void SetSelected(bool value) => _animator.Set("Selected", value);

    public void PlaySound() => _speaker.Play();

    public void OnPointerClick(Pointer pointer) => Clicked?.Invoke(this);
}
