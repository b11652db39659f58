namespace Quarn.Sheets.Api;

/// <summary>One sheet of a document: the first line names the columns.</summary>
public class RawSheetReadonly
{
    private readonly string _place;

    /// <param name="place">What the log calls this sheet.</param>
    public RawSheetReadonly(string sheetName, string csv, string? place = null)
    {
        _place = place ?? sheetName;
        SheetName = sheetName;
        var rows = Csv.Read(csv, _place);
        Columns = [.. rows.FirstOrDefault([]).Select((name, index) => new RawSheetColumn(index, name.Trim()))];
        // Rows that somebody has emptied stay in the file as lines of separators.
        Rows = [.. rows.Select((cells, index) => new TableRowReadonly(cells, index + 1)).Skip(1).Where(row => !row.Values.All(string.IsNullOrWhiteSpace))];
    }

    public string SheetName { get; }

    public RawSheetColumn[] Columns { get; }

    public TableRowReadonly[] Rows { get; }

    /// <summary>In any letter case.</summary>
    public RawSheetColumn? FindColumn(string columnName) =>
        Columns.FirstOrDefault(column => string.Equals(column.Name, columnName, StringComparison.InvariantCultureIgnoreCase));

    /// <summary>A record for each row; none for a row that couldn't be read.</summary>
    public T?[] Parse<T>() where T : class, new()
    {
        var reader = new RowReader<T>(Header, _place);
        return [.. Rows.Select(row => reader.Read(row.Values, row.Number))];
    }

    public T? Parse<T>(int rowIndex) where T : class, new() => new RowReader<T>(Header, _place).Read(Rows[rowIndex].Values, Rows[rowIndex].Number);

    private string[] Header => [.. Columns.Select(column => column.Name)];
}
