namespace CreativeGames.Games.Coloring;

/// <summary>Shows which colour, pattern or stamp it is: in the case, and on the tool that has taken it.</summary>
public sealed class PaintLook : Component
{
    /// <summary>A white shape.</summary>
    [FromScene] private Picture _paint;
    [FromScene] private Picture _stamp;

    public void Show(PaintChoice choice)
    {
        choice.Dye(_paint);
        _stamp.Sprite = choice.Stamp;
    }
}
