namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>The figure's name, for those who can read.</summary>
public sealed class DrawStarsFigureTitle : Component
{
    [FromScene] private Text _text;

    public void SetTitle(string value) => _text.Value = value;
}
