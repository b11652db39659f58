namespace Quarn.Sheets.Ini;

public record struct IniPair(string key, string? value);
