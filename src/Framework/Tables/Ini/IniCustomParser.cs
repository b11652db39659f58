using System.Text;

namespace Quarn.Sheets.Ini;

/// <summary>Lines of a key and a value. The value may hold the separator again, as addresses do.</summary>
public class IniCustomParser(char linesSeparator = '\n', char valuesSeparator = ':')
{
    public IniPair[] Parse(string content)
    {
        var pairs = new List<IniPair>();
        foreach (string line in content.Split(linesSeparator))
        {
            string[] parts = line.Split(valuesSeparator, 2, StringSplitOptions.TrimEntries);
            if (parts[0].Length > 0)
                pairs.Add(new IniPair(parts[0], parts.Length > 1 ? parts[1] : ""));
        }
        return [.. pairs];
    }

    public string Format(IniPair[] content)
    {
        var text = new StringBuilder();
        foreach (var (key, value) in content)
        {
            text.Append(key);
            if (!string.IsNullOrEmpty(value))
                text.Append(valuesSeparator).Append(value);
            text.Append(linesSeparator);
        }
        return text.ToString();
    }
}
