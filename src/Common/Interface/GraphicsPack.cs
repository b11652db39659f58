namespace Velko.UI;

/// <summary>Pictures and texts that are shown, faded and coloured together.</summary>
public sealed class GraphicsPack : Component
{
    [FromScene] private Drawable[] sprites = [];
    [FromScene] private Drawable[] graphics = [];

    private IEnumerable<Drawable> All => sprites.Concat(graphics);

    public void SetActive(bool value)
    {
        foreach (var it in All)
            it.Object.Active = value;
    }

    public void SetAlpha(float value)
    {
        foreach (var it in All)
            it.Color = it.Color.With(Math.Clamp(value, 0, 1));
    }

    public Tween DOFade(float value, float duration) => Together(it => Tween.Fade(it, value, duration));

    public void SetColor(Color color)
    {
        foreach (var it in All)
            it.Color = color;
    }

    public Tween DOColor(Color finishColor, float duration) => Together(it => Tween.Tint(it, finishColor, duration));

    private Tween Together(Func<Drawable, Tween> make)
    {
        var all = Tween.Line();
        foreach (var it in All)
            all.With(make(it));
        return all;
    }
}
