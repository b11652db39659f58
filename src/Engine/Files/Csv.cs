using System.Text;
using System.Text.Unicode;

namespace Engine;

/// <summary>Tables as text, the header first. Quoted cells may hold separators and line breaks, and a doubled quote stands for one.</summary>
public static class Csv
{
    private const char Quote = '"';

    /// <summary>The text of a file that may be open in a spreadsheet program. Some of them save Cyrillic letters in the old code of Windows.</summary>
    public static string TextOf(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        byte[] bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        var encoding = Utf8.IsValid(bytes) ? Encoding.UTF8 : CodePagesEncodingProvider.Instance.GetEncoding(1251)!;
        using var reader = new StreamReader(new MemoryStream(bytes), encoding);
        return reader.ReadToEnd();
    }

    /// <summary>No rows where there is no file.</summary>
    internal static List<string[]> Load(string file) => File.Exists(file) ? Read(TextOf(file), file) : [];

    /// <summary>A table as spreadsheet programs save it: where a comma begins the decimals, they part the cells with semicolons.</summary>
    /// <param name="place">What the log calls this table.</param>
    public static List<string[]> Read(string text, string place)
    {
        string header = new StringReader(text).ReadLine() ?? "";
        var rows = Read(text, header.Contains(';') && !header.Contains(',') ? ';' : ',', '\n');
        // It takes all that follows into its cell.
        if (text.AsSpan().Count(Quote) % 2 != 0)
            Log.Error("A quote is opened here or above and never closed", $"{place}, row {rows.Count}");
        return rows;
    }

    /// <summary>An empty last cell is dropped, but not in the header.</summary>
    public static List<string[]> Read(string text, char separator, char lineBreak)
    {
        // Some spreadsheet programs begin with a byte-order mark; it would hide the first column.
        var lines = Split(text.TrimStart('\uFEFF'), lineBreak, keepEmptyEnd: false);
        return [.. lines.Select((line, index) => Cells(line, separator, keepEmptyEnd: index == 0))];
    }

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
