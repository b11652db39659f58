namespace Quarn.Sheets;

/// <summary>Downloaded sheets as tables or records. Whatever a text holds, they come out; faults go to the log.</summary>
public static class CsvConverter
{
    public static CsvSheet ToCsvSheet(string csvString, char recordsSplitter, char linesSplitter)
    {
        try
        {
            var reader = new CsvStringReader(csvString, recordsSplitter, linesSplitter);
            return new CsvSheet(
                [.. reader.FieldHeaders.Select((name, index) => new CsvColumn(index, name))],
                [.. reader.Records.Select(cells => new CsvRow(cells))]);
        }
        catch (Exception error)
        {
            Log.Error(error);
            return new CsvSheet([], []);
        }
    }

    public static IEnumerable<T> ToObjects<T>(string csvString, char recordsSplitter, char linesSplitter) where T : new() =>
        ToObjects<T>(csvString, recordsSplitter, linesSplitter, (column, cell) => ConvertFieldValue(column.columnType, cell));

    /// <summary>Zero, false or nothing for a text that doesn't fit the type.</summary>
    public static object? ConvertFieldValue(Type targetType, string value) => Cell.ConvertOrLog(targetType, value);

    internal static List<T> ToObjects<T>(string csvString, char recordsSplitter, char linesSplitter, Func<Column, string, object?> convert,
        string? table = null) where T : new()
    {
        var records = new List<T>();
        try
        {
            var reader = new CsvStringReader(csvString, recordsSplitter, linesSplitter);
            var columns = TypeProperties.Of(typeof(T)).Match(reader.FieldHeaders);
            foreach (string[] cells in reader.Records)
            {
                object record = new T();
                for (int i = 0; i < columns.Length; i++)
                    if (columns[i] is { } column)
                        Fill(record, column, i < cells.Length ? cells[i] : "");
                records.Add((T)record);
            }
        }
        catch (Exception error)
        {
            Log.Error(error, table);
        }
        return records;

        void Fill(object record, Column column, string cell)
        {
            try
            {
                column.SetValue(record, convert(column, cell));
            }
            catch (Exception error)
            {
                Log.Warning($"property:{column.columnName}", table);
                Log.Error(error, table);
            }
        }
    }
}
