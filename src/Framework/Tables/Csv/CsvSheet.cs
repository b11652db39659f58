namespace Quarn.Sheets;

public record CsvSheet(CsvColumn[] Columns, CsvRow[] Rows)
{
    /// <summary>In any letter case.</summary>
    public CsvColumn? FindColumn(string columnName) =>
        Columns.FirstOrDefault(column => string.Equals(column.Name, columnName, StringComparison.InvariantCultureIgnoreCase));
}
