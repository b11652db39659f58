namespace Engine;

/// <summary>One character of a text, to be moved and coloured by itself.</summary>
public class Glyph : IColored
{
    private readonly Text _text;
    private Color? _own;

    internal Glyph(Text text) => _text = text;

    /// <summary>Goes before the text's colour once it is set.</summary>
    public Color Color
    {
        get => _own ?? (Tag is { } tag ? tag with { A = tag.A * _text.Color.A } : _text.Color);
        set => _own = value;
    }

    public Vector3 Offset { get; set; }

    /// <summary>About its middle.</summary>
    public Vector2 Scale { get; set; } = Vector2.One;

    /// <summary>Its place in the text's own space, without offset and scale.</summary>
    public Rect Box { get; internal set; }

    /// <summary>From a colour tag.</summary>
    internal Color? Tag { get; set; }

    internal ushort Id { get; set; }

    /// <summary>Its place on the line, in the text's own space.</summary>
    internal Vector2 Pen { get; set; }
}
