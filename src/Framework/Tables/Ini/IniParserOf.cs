namespace Quarn.Sheets.Ini;

public class IniParser<T>(Func<IniPair, T> parse)
{
    public T[] Parse(string content) => [.. IniParser.Parse(content).Select(parse)];
}
