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

    /// <param name="number">The row's, for the log; 0 when it has none.</param>
    public T? Read(IReadOnlyList<string> row, int number = 0)
    {
        if (_columns == null)
            return null;
        var record = new T();
        for (int i = 0; i < _columns.Length; i++)
            if (_columns[i] is { } column && !TryFill(record, column, i < row.Count ? row[i] : null, number))
                return null;
        return record;
    }

    private bool TryFill(T record, Column column, string? cell, int number)
    {
        try
        {
            bool fits = true;
            object? value = cell == null ? SheetConverter.GetDefaultValue(column.columnType)
                : SheetConverter.Convert(column.converterFromSheet, column.columnType, cell, out fits);
            if (!fits)
                Log.Error(Cell.Fault(column.columnType, cell!), Place(column, number));
            column.SetValue(record, value);
            return true;
        }
        catch (Exception error)
        {
            Log.Warning($"property:{column.columnName}", Place(column, number));
            Log.Error(error, Place(column, number));
            return false;
        }
    }

    private string Place(Column column, int number) => $"{_place}, {(number > 0 ? $"row {number}, " : "")}column {column.columnName}";
}
