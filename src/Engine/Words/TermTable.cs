using System.Text;

namespace Engine;

/// <summary>A table of terms: a column of names, and one for every language. Cells may be quoted.</summary>
internal sealed class TermTable
{
    private readonly Dictionary<string, int> _columns = [];
    private readonly Dictionary<string, List<string>> _rows = [];

    public TermTable(string file)
    {
        if (!File.Exists(file))
            return;
        foreach (var row in Rows(File.ReadAllText(file)))
            if (_columns.Count == 0)
                foreach (string title in row)
                    _columns[title] = _columns.Count;
            else if (row[0].Length > 0 && !_rows.TryAdd(row[0], row))
                Log.Error($"Term '{row[0]}' stands twice", file);
    }

    public IReadOnlyCollection<string> Names => _rows.Keys;

    /// <summary>None for an unknown term or an empty cell.</summary>
    public string? Text(string term, string language) =>
        _rows.TryGetValue(term, out var row) && _columns.TryGetValue(language, out int column) && column < row.Count && row[column].Length > 0
            ? row[column]
            : null;

    private static IEnumerable<List<string>> Rows(string text)
    {
        var row = new List<string>();
        var cell = new StringBuilder();
        bool quoted = false;
        for (int i = 0; i <= text.Length; i++)
        {
            char c = i < text.Length ? text[i] : '\n';
            if (quoted && i < text.Length)
            {
                if (c != '"')
                    cell.Append(c);
                else if (i + 1 < text.Length && text[i + 1] == '"')
                    cell.Append(text[++i]);
                else
                    quoted = false;
            }
            else if (c == '"')
                quoted = true;
            else if (c is ',' or '\n')
            {
                row.Add(cell.ToString().Trim());
                cell.Clear();
                if (c == ',')
                    continue;
                if (row.Count > 1 || row[0].Length > 0)
                    yield return row;
                row = [];
            }
            else
                cell.Append(c);
        }
    }
}
