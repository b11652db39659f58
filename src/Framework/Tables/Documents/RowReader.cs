namespace Quarn.Sheets.Api;

/// <summary>Makes records from the rows of one sheet. A wrong cell is reported where a teacher will find it.</summary>
internal sealed class RowReader<T> where T : class, new()
{
    private readonly string? _place;
    private readonly Column?[]? _columns;

    public RowReader(IReadOnlyList<string> header, string? place)
    {
        _place = place;
        try
        {
            _columns = TypeProperties.Of(typeof(T)).Match(header);
        }
        catch (ArgumentException error)
        {
            Log.Error(error.Message, place);
        }
    }

    /// <param name="index">The first row below the header is 0.</param>
    public T? Read(IReadOnlyList<string> row, int index)
    {
        if (_columns == null)
            return null;
        var record = new T();
        for (int i = 0; i < _columns.Length; i++)
            if (_columns[i] is { } column && !TryFill(record, column, i < row.Count ? row[i] : null, index))
                return null;
        return record;
    }

    private bool TryFill(T record, Column column, string? cell, int index)
    {
        try
        {
            bool fits = true;
            object? value = cell == null ? SheetConverter.GetDefaultValue(column.columnType)
                : SheetConverter.Convert(column.converterFromSheet, column.columnType, cell, out fits);
            if (!fits)
                Log.Error(Cell.Fault(column.columnType, cell!), Place(column, index));
            column.SetValue(record, value);
            return true;
        }
        catch (Exception error)
        {
            Log.Warning($"property:{column.columnName}", Place(column, index));
            Log.Error(error, Place(column, index));
            return false;
        }
    }

    // Spreadsheet programs count the header as row 1.
    private string Place(Column column, int index) => $"{_place}, row {index + 2}, column {column.columnName}";
}
