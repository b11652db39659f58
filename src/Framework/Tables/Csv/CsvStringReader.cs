namespace Quarn.Sheets;

/// <summary>Cuts a text into header names and records. Quoted cells may hold separators, and a doubled quote stands for one.</summary>
public class CsvStringReader
{
    private const char Quote = '"';

    public CsvStringReader(string csvString, char recordsSplitter, char linesSplitter)
    {
        // Some spreadsheet programs begin with a byte-order mark; it would hide the first column.
        var lines = Split(csvString.TrimStart('\uFEFF'), linesSplitter, keepEmptyEnd: false);
        if (lines.Count == 0)
            return;
        FieldHeaders = Cells(lines[0], recordsSplitter, keepEmptyEnd: true);
        Records = new string[lines.Count - 1][];
        for (int i = 1; i < lines.Count; i++)
            Records[i - 1] = Cells(lines[i], recordsSplitter, keepEmptyEnd: false);
    }

    public string[] FieldHeaders { get; } = [];

    /// <summary>A record may have fewer or more cells than there are headers.</summary>
    public string[][] Records { get; } = [];

    /// <summary>Separators within quotes don't count. An empty last piece is dropped.</summary>
    public static string[] SmartSplit(string str, char spliter) => [.. Split(str, spliter, keepEmptyEnd: false)];

    private static string[] Cells(string line, char separator, bool keepEmptyEnd)
    {
        var cells = Split(line.Trim('\r'), separator, keepEmptyEnd);
        for (int i = 0; i < cells.Count; i++)
            if (cells[i] is [Quote, .., Quote])
                cells[i] = cells[i][1..^1].Replace("\"\"", "\"");
        return [.. cells];
    }

    private static List<string> Split(string text, char separator, bool keepEmptyEnd)
    {
        var pieces = new List<string>();
        bool isQuoted = false;
        int start = 0, at = 0;
        for (int step; (step = text.AsSpan(at).IndexOfAny(Quote, separator)) >= 0; at++)
        {
            at += step;
            if (text[at] == Quote)
            {
                isQuoted = !isQuoted;
            }
            else if (!isQuoted)
            {
                pieces.Add(text[start..at]);
                start = at + 1;
            }
        }
        if (start < text.Length || keepEmptyEnd)
            pieces.Add(text[start..]);
        return pieces;
    }
}
