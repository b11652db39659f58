namespace Quarn.Sheets.Api;

/// <summary>A sheet as texts, by column.</summary>
public class TableReadonly : Sheet
{
    private RawSheetColumn[] _columns = [];

    public TableRowReadonly[] Rows { get; private set; } = [];

    public int RowsCount => Rows.Length;

    /// <summary>In the same letter case.</summary>
    public RawSheetColumn? ColumnByName(string columnName) => _columns.FirstOrDefault(column => column.Name == columnName);

    /// <summary>Empty where the row is shorter.</summary>
    public string GetValue(int rowIndex, RawSheetColumn column) => Rows[rowIndex].ValueOf(column) ?? "";

    public string[] GetColumnValues(RawSheetColumn column) => [.. Enumerable.Range(0, RowsCount).Select(row => GetValue(row, column))];

    public void GetColumnValues(RawSheetColumn column, List<string> values)
    {
        values.Clear();
        values.AddRange(GetColumnValues(column));
    }

    /// <summary>From the last row up.</summary>
    public void GetColumnValuesReverse(RawSheetColumn column, List<string> values)
    {
        GetColumnValues(column, values);
        values.Reverse();
    }

    protected override void Fill(RawSheetReadonly sheet)
    {
        _columns = sheet.Columns;
        Rows = sheet.Rows;
    }
}
