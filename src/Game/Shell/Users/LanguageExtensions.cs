namespace Metagame;

public static class LanguageExtensions
{
    public static string ToLanguageString(this Language language) => Enum.IsDefined(language) ? language.ToString() : nameof(Language.None);

    /// <summary>None for anything else, also in another letter case.</summary>
    public static Language FromLanguageString(string? text) => text switch
    {
        nameof(Language.Russian) => Language.Russian,
        nameof(Language.English) => Language.English,
        _ => Language.None,
    };
}
