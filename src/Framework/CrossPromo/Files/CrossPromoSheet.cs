using System.Text;

namespace Quarn.Core.CrossPromo;

/// <summary>A table of the news, looked up by its first column.</summary>
public sealed class CrossPromoSheet
{
    private readonly string[] _header;
    private readonly List<string[]> _rows;

    private CrossPromoSheet(List<string[]> rows) => (_header, _rows) = (rows[0], [.. rows.Skip(1).Where(row => row.Length > 0 && row[0].Length > 0)]);

    /// <summary>In the order of the table.</summary>
    public IEnumerable<string> Keys => _rows.Select(row => row[0]);

    /// <summary>None for a file that has no such first column: some servers answer everything with a web page.</summary>
    public static CrossPromoSheet? Read(byte[] file, string firstColumn)
    {
        var rows = Csv.Read(Encoding.UTF8.GetString(file), ',', '\n');
        return rows.Count > 0 && rows[0][0] == firstColumn ? new CrossPromoSheet(rows) : null;
    }

    /// <summary>Empty when there is no such row or column.</summary>
    public string Get(string key, string column)
    {
        int index = Array.IndexOf(_header, column);
        return _rows.Find(row => row[0] == key) is { } found && index >= 0 && index < found.Length ? found[index].Trim() : "";
    }
}
