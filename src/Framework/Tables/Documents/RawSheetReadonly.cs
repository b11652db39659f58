namespace Quarn.Sheets.Api;

/// <summary>One sheet of a document: the first line names the columns.</summary>
public class RawSheetReadonly
{
    public RawSheetReadonly(string sheetName, string csv, string? place = null)
    {
        Place = place ?? sheetName;
        SheetName = sheetName;
        var rows = Csv.Read(csv, Place);
        Columns = [.. rows.FirstOrDefault([]).Select((name, index) => new RawSheetColumn(index, name.Trim()))];
        // Rows that somebody has emptied stay in the file as lines of separators.
        Rows = [.. rows.Select((cells, index) => new TableRowReadonly(cells, $"{Place}, row {index + 1}")).Skip(1).Where(row => !row.Values.All(string.IsNullOrWhiteSpace))];
    }

    /// <summary>Several sheets of one name as one, with the columns of all.</summary>
    public RawSheetReadonly(RawSheetReadonly[] parts)
    {
        Place = parts[0].Place;
        SheetName = parts[0].SheetName;
        Columns = [.. parts.SelectMany(part => part.Columns).DistinctBy(column => column.Name, StringComparer.OrdinalIgnoreCase)
            .Select((column, index) => column with { Index = index })];
        Rows = [.. parts.SelectMany(part => part.Rows.Select(row => row with { Values = CellsOf(row, part) }))];

        string[] CellsOf(TableRowReadonly row, RawSheetReadonly part) =>
            [.. Columns.Select(column => part.FindColumn(column.Name) is { } own ? row.ValueOf(own) ?? "" : "")];
    }

    public string SheetName { get; }

    /// <summary>What the log calls this sheet.</summary>
    public string Place { get; }

    public RawSheetColumn[] Columns { get; }

    public TableRowReadonly[] Rows { get; }

    /// <summary>In any letter case.</summary>
    public RawSheetColumn? FindColumn(string columnName) =>
        Columns.FirstOrDefault(column => string.Equals(column.Name, columnName, StringComparison.InvariantCultureIgnoreCase));

    /// <summary>A record for each row; none for a row that couldn't be read.</summary>
    public T?[] Parse<T>() where T : class, new()
    {
        var reader = new RowReader<T>(Header, Place);
        return [.. Rows.Select(row => reader.Read(row.Values, row.Place))];
    }

    public T? Parse<T>(int rowIndex) where T : class, new() => new RowReader<T>(Header, Place).Read(Rows[rowIndex].Values, Rows[rowIndex].Place);

    private string[] Header => [.. Columns.Select(column => column.Name)];
}
