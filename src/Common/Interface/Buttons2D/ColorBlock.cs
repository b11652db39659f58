namespace Velko.UI;

/// <summary>The colours of a button in each state.</summary>
public sealed class ColorBlock
{
    public Color normalColor = Color.White;
    public Color highlightedColor = Grey(245);
    public Color pressedColor = Grey(200);
    public Color disabledColor = Grey(200).With(128 / 255f);
    public float colorMultiplier = 1;
    public float fadeDuration = 0.1f;

    private static Color Grey(int level) => new(level / 255f, level / 255f, level / 255f, 1);
}
