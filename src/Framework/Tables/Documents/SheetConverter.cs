namespace Quarn.Sheets.Api;

/// <summary>One row to one record.</summary>
public static class SheetConverter
{
    /// <summary>None when there is no row, or one of its cells can't be read at all.</summary>
    public static T? ToObject<T>(string[] header, IReadOnlyList<string>? row) where T : class, new() =>
        row == null ? null : new RowReader<T>(header, typeof(T).Name).Read(row, typeof(T).Name);

    public static object? GetDefaultValue(Type type) => type.IsValueType ? Activator.CreateInstance(type) : null;

    public static object? ConvertFieldValue(IFromSheet? converter, Type targetType, object? cellValue)
    {
        object? value = Convert(converter, targetType, cellValue, out bool fits);
        if (!fits && targetType.IsEnum)
            Log.Error(Cell.Fault(targetType, (string)cellValue!));
        return value;
    }

    internal static object? Convert(IFromSheet? converter, Type targetType, object? cellValue, out bool fits)
    {
        fits = true;
        if (converter != null)
            return converter.FromSheet(cellValue);
        if (cellValue is not string text)
            return cellValue;
        if (targetType == typeof(decimal) || targetType == typeof(DateTime))
            return null;
        if (targetType == typeof(bool) && int.TryParse(text, out int number))
            return number != 0;
        return Cell.Convert(targetType, text, out fits);
    }
}
