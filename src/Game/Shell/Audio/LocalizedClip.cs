namespace Metagame.Audio;

/// <summary>A spoken line in each language.</summary>
public struct LocalizedClip
{
    [FromScene] private List<LanguageClipEntry>? _entries;

    public readonly Sound? Clip(Language language) => _entries?.Find(entry => entry.Language == language).Clip;

    public readonly bool IsSupported(Language language) => _entries?.Exists(entry => entry.Language == language) == true;
}
