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
        var reader = new CsvStringReader(csv, Separator(csv), '\n');
        Columns = [.. reader.FieldHeaders.Select((name, index) => new RawSheetColumn(index, name))];
        Rows = [.. reader.Records.Select(cells => new TableRowReadonly(cells))];
        // It takes all that follows into its cell.
        if (csv.AsSpan().Count('"') % 2 != 0)
            Log.Error("A quote is opened here or above and never closed", $"{_place}, row {Rows.Length + 1}");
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
        return [.. Rows.Select((row, index) => reader.Read(row.Values, index))];
    }

    public T? Parse<T>(int rowIndex) where T : class, new() => new RowReader<T>(Header, _place).Read(Rows[rowIndex].Values, rowIndex);

    private string[] Header => [.. Columns.Select(column => column.Name)];

    /// <summary>Where a comma begins the decimals, spreadsheet programs part the cells with semicolons.</summary>
    private static char Separator(string csv)
    {
        string header = new StringReader(csv).ReadLine() ?? "";
        return header.Contains(';') && !header.Contains(',') ? ';' : ',';
    }
}
