namespace Quarn.Sheets;

/// <summary>Fetches a table and turns it into records. What goes wrong is logged, and the list ends there.</summary>
public static class GoogleSheetsLoader
{
    public static IWebLoader WebLoader = new DefaultWebLoader();

    public static async Task<IEnumerable<T>> CSVHelper<T>(ConfigSnapshotTableInstance tableInstance) where T : new()
    {
        string table = $"table:{tableInstance.TableName}";
        try
        {
            string csv = tableInstance.TableUrl == null
                ? File.ReadAllText(tableInstance.TableCsv)
                : await WebLoader.Load(tableInstance.TableUrl);
            return CsvConverter.ToObjects<T>(csv, ',', '\n', (column, cell) => ConvertFieldValue(column.customParser, column.columnType, cell), table);
        }
        catch (Exception error)
        {
            Log.Error(error, table);
            return [];
        }
    }

    public static object? ConvertFieldValue(ICustomParser? customParser, Type targetType, string value) =>
        customParser != null ? customParser.Parse(value)
        : targetType == typeof(decimal) || targetType == typeof(DateTime) ? null
        : Cell.ConvertOrLog(targetType, value);
}
