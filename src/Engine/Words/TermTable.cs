namespace Engine;

/// <summary>A table of terms: a column of names, and one for every language. Cells may be quoted.</summary>
internal sealed class TermTable
{
    private readonly Dictionary<string, int> _columns = [];
    private readonly Dictionary<string, string[]> _rows = [];

    public TermTable(string file)
    {
        foreach (string[] row in Csv.Load(file))
            if (_columns.Count == 0)
                foreach (string title in row)
                    _columns[title] = _columns.Count;
            else if (row is [{ Length: > 0 }, ..] && !_rows.TryAdd(row[0], row))
                Log.Error($"Term '{row[0]}' stands twice", file);
    }

    public IReadOnlyCollection<string> Names => _rows.Keys;

    /// <summary>None for an unknown term or an empty cell.</summary>
    public string? Text(string term, string language) =>
        _rows.TryGetValue(term, out var row) && _columns.TryGetValue(language, out int column) && column < row.Length && row[column].Length > 0
            ? row[column]
            : null;
}
