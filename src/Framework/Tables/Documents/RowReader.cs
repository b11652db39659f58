namespace Quarn.Sheets.Api;

/// <summary>Makes records from the rows of one sheet. A wrong cell is reported where a teacher will find it.</summary>
internal sealed class RowReader<T> where T : class, new()
{
    private readonly Column?[]? _columns;

    public RowReader(IReadOnlyList<string> header, string? place)
    {
        try
        {
            _columns = TypeProperties.Of(typeof(T)).Match(header);
        }
        catch (ArgumentException error)
        {
            Log.Error(error.Message, place);
        }
    }

    /// <param name="place">What the log calls the row.</param>
    public T? Read(IReadOnlyList<string> row, string place)
    {
        if (_columns == null)
            return null;
        var record = new T();
        if (record is ITableRow known)
            known.Place = place;
        for (int i = 0; i < _columns.Length; i++)
            if (_columns[i] is { } column && !TryFill(record, column, i < row.Count ? row[i] : null, place))
                return null;
        return record;
    }

    private bool TryFill(T record, Column column, string? cell, string place)
    {
        place = $"{place}, column {column.columnName}";
        try
        {
            bool fits = true;
            object? value = cell == null ? SheetConverter.GetDefaultValue(column.columnType)
                : SheetConverter.Convert(column.converterFromSheet, column.columnType, cell, out fits);
            if (!fits)
                Log.Error(Cell.Fault(column.columnType, cell!), place);
            column.SetValue(record, value);
            return true;
        }
        catch (Exception error)
        {
            Log.Warning($"property:{column.columnName}", place);
            Log.Error(error, place);
            return false;
        }
    }
}
