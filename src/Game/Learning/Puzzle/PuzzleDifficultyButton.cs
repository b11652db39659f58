using System.Text;

namespace RodIroze.Games.Puzzle;

/// <summary>Shows into how many pieces the picture will be cut.</summary>
public sealed class PuzzleDifficultyButton : Component, IPressable, IClickable
{
    [FromScene] private int _count;
    [FromScene] private Picture _cuts;
    [FromScene] private Vector2 _size = new(240, 208);
    [FromScene] private float _line = 5;
    [FromScene] private Animator _animator;

    public event Action<int>? onButtonDown;

    public event Action<int>? onButtonClicked;

    public int Count => _count;

    public void SetHighlighted(bool value) => _animator.Set("Highlighted", value);

    public void OnPointerDown(Pointer pointer)
    {
        _animator.Trigger("Press");
        onButtonDown?.Invoke(_count);
    }

    public void OnPointerClick(Pointer pointer) => onButtonClicked?.Invoke(_count);

    protected override void OnCreated()
    {
        var size = PuzzleSettings.Of($"{_count}");
        var cell = _size / new Vector2(size.Width, size.Height);
        var cuts = new StringBuilder();
        var outlines = PuzzleOutline.Of(size);
        for (int i = 0; i < outlines.Length; i++)
            cuts.Append(outlines[i].Path(new Vector2(i % size.Width + 0.5f, i / size.Width + 0.5f) * cell - _size / 2, cell));
        _cuts.Sprite = Sprite.Draw($"""<path d="{cuts}" fill="none" stroke="#fff" stroke-width="{_line}" stroke-linejoin="round"/>""");
    }
}
