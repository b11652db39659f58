namespace Quarn.Sheets.Ini;

public class IniFormatter<T>(Func<T, IniPair> format)
{
    public string Format(T[] content) => IniParser.Format([.. content.Select(format).Where(pair => !string.IsNullOrEmpty(pair.key))]);
}
