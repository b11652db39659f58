namespace Metagame.Audio;

public struct LanguageClipEntry
{
    [FromScene] private Sound? _clip;
    [FromScene] private Language _language;

    public readonly Sound? Clip => _clip;

    public readonly Language Language => _language;
}
