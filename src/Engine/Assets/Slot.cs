namespace Engine;

/// <summary>Where the pixels of a sprite are.</summary>
/// <param name="Sheet">None: in the sprite's own texture.</param>
/// <param name="Scale">Pixels a unit.</param>
internal sealed record Slot(Sheet? Sheet, Texture? Texture, float Scale, Part[] Parts)
{
    /// <summary>The same in one piece, for large pictures of many parts.</summary>
    public Part[]? Uncut { get; init; }

    /// <summary>0 when its sheet was dropped.</summary>
    public uint Name => Sheet?.Name ?? Texture!.Name;

    /// <summary>What to draw at this place. Between the parts of a picture that is turned a little, single pixels would stay empty.</summary>
    public ReadOnlySpan<Part> PartsAt(in Matrix4x4 place) => Uncut != null && place.M11 * place.M12 != 0 ? Uncut : Parts;
}
