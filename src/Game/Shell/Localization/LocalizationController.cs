namespace Localization;

/// <summary>The language by its name. There is one choice for the whole program, which `Terms` keeps: none is ever put back by an older one.</summary>
public class LocalizationController
{
    public string GetCurrentLanguage() => Terms.Language;

    public bool IsRussian() => Terms.Language == "Russian";

    public void SetLanguage(string lang) => Terms.Language = lang;

    /// <summary>After the last one comes the first again.</summary>
    public void SwitchToNextLanguage()
    {
        var languages = Terms.Languages.ToList();
        SetLanguage(languages[(languages.IndexOf(Terms.Language) + 1) % languages.Count]);
    }
}
