namespace RodIroze.Games.DrawSymbol;

/// <summary>How a letter looks: one kind of jelly.</summary>
public sealed class LetterBuilderArgs : Asset
{
    [FromScene] private Color _fxColor = Color.White;
    [FromScene] private Sprite _thumb;
    [FromScene] private Material _progress;
    [FromScene] private Material _back;
    [FromScene] private Material _outline;

    public Color FxColor => _fxColor;

    public Sprite Thumb => _thumb;

    /// <summary>Of what is written. Each read gives a copy, so that no two letters change each other's.</summary>
    public Material Progress => _progress.Copy();

    /// <summary>Of what is still to be written.</summary>
    public Material Back => _back.Copy();

    /// <summary>Around the letter.</summary>
    public Material Outline => _outline.Copy();
}
