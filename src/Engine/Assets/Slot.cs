namespace Engine;

/// <summary>Where the pixels of a sprite are.</summary>
/// <param name="Sheet">None: in the sprite's own texture.</param>
/// <param name="Scale">Pixels a unit.</param>
internal sealed record Slot(Sheet? Sheet, Texture? Texture, float Scale, Part[] Parts)
{
    /// <summary>0 when its sheet was dropped.</summary>
    public uint Name => Sheet?.Name ?? Texture!.Name;
}
