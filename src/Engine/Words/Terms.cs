using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Engine;

/// <summary>All texts of the program in every language, from `terms.csv`, and the language that is chosen.</summary>
public static class Terms
{
    private const string Choice = "Language";
    private static readonly (string Code, string Name)[] s_languages = [("ru", "Russian"), ("en", "English")];
    private static TermTable? s_table;
    private static int s_current;

    /// <summary>Raised when the language changes; labels have their new texts by then.</summary>
    public static event Action? Changed;

    /// <summary>"ru" or "en". The choice is kept.</summary>
    public static string Code
    {
        get => s_languages[s_current].Code;
        set => Choose(Array.FindIndex(s_languages, language => language.Code == value), value);
    }

    /// <summary>"Russian" or "English": the same choice.</summary>
    public static string Language
    {
        get => s_languages[s_current].Name;
        set => Choose(Array.FindIndex(s_languages, language => language.Name == value), value);
    }

    public static IReadOnlyList<string> Languages { get; } = [.. s_languages.Select(language => language.Name)];

    internal static TermTable Table => s_table ??= new TermTable(Path.Combine(Folders.Content, "terms.csv"));

    /// <summary>None when the term has no translation.</summary>
    public static string? Text(string term) => Table.Text(term, Language);

    /// <summary>A sound is the spoken line of that name; other assets are named by the term's text.</summary>
    public static T? Asset<T>(string term) where T : EngineObject
    {
        string? name = typeof(T) == typeof(Sound) ? $"voices/{Code}/{term}" : Text(term);
        return name != null && Assets.Has<T>(name) ? Assets.Get<T>(name) : null;
    }

    /// <summary>Begins with the given language, else the kept choice, else the system's language.</summary>
    internal static void Reset(string? language = null)
    {
        Changed = null;
        s_table = null;
        string code = language ?? (Prefs.Has(Choice) ? Prefs.Get(Choice) : SystemLanguage());
        s_current = Math.Max(0, Array.FindIndex(s_languages, known => known.Code == code || known.Name == code));
    }

    private static void Choose(int index, string asked)
    {
        if (index < 0)
        {
            Log.Error($"No language '{asked}'");
            return;
        }
        Prefs.Set(Choice, s_languages[index].Code);
        if (index == s_current)
            return;
        s_current = index;
        TermLabel.RefreshAll();
        foreach (var listener in Changed?.GetInvocationList() ?? [])
            Guard.Run((Action)listener);
    }

    /// <summary>The first language of the user's list that we have, else English.</summary>
    private static unsafe string SystemLanguage()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        string found = "en";
        for (int i = count - 1; i >= 0; i--)
        {
            string? code = Marshal.PtrToStringUTF8((nint)locales[i]->language);
            if (s_languages.Any(language => language.Code == code))
                found = code!;
        }
        SDL_free(locales);
        return found;
    }
}
