namespace Quarn.Sheets.Ini;

public static class IniParser
{
    private static readonly IniCustomParser _defaultParser = new();

    public static IniPair[] Parse(string content) => _defaultParser.Parse(content);

    public static string Format(IniPair[] content) => _defaultParser.Format(content);
}
