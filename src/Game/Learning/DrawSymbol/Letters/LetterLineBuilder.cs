namespace RodIroze.Games.DrawSymbol;

/// <summary>Dresses what belongs to one stroke.</summary>
public sealed class LetterLineBuilder : Component
{
    [FromScene] private Picture _thumb;
    [FromScene] private Picture _dot;
    [FromScene] private Particles[] _particles = [];

    public void Build(LetterBuilderArgs args)
    {
        _thumb.Sprite = args.Thumb;
        _dot.Color = args.FxColor;
        foreach (var particles in _particles)
            particles.Colors = [args.FxColor];
    }
}
