using System.Globalization;

namespace Quarn.Sheets;

/// <summary>
/// Cells as values, the same on every device: a comma and a point both begin the decimals, whatever the system's language.
/// </summary>
internal static class Cell
{
    private const NumberStyles Float = NumberStyles.Float;

    /// <summary>None for types that no cell can hold.</summary>
    /// <param name="fits">False for a text that isn't of that type. An empty cell is zero and no fault.</param>
    public static object? Convert(Type type, string text, out bool fits)
    {
        fits = true;
        if (type == typeof(string))
            return text;
        if (type.IsEnum)
        {
            fits = Enum.TryParse(type, text, out object? member);
            return member;
        }
        object? value = null;
        switch (Type.GetTypeCode(type))
        {
            case TypeCode.Int32:
                fits = int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int whole);
                value = whole;
                break;
            case TypeCode.Single:
                fits = float.TryParse(WithPoint(text), Float, CultureInfo.InvariantCulture, out float single);
                value = single;
                break;
            case TypeCode.Double:
                fits = double.TryParse(WithPoint(text), Float, CultureInfo.InvariantCulture, out double number);
                value = number;
                break;
            case TypeCode.Decimal:
                fits = decimal.TryParse(WithPoint(text), Float | NumberStyles.AllowTrailingSign, CultureInfo.InvariantCulture, out decimal amount);
                value = amount;
                break;
            case TypeCode.Boolean:
                fits = bool.TryParse(text, out bool on);
                value = on;
                break;
            case TypeCode.DateTime:
                fits = DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time);
                value = time;
                break;
        }
        fits |= text.Length == 0;
        return value;
    }

    /// <summary>Wrong members of enumerations are logged; other wrong cells are just zero.</summary>
    public static object? ConvertOrLog(Type type, string text)
    {
        object? value = Convert(type, text, out bool fits);
        if (!fits && type.IsEnum)
            Log.Error(Fault(type, text));
        return value;
    }

    public static string Fault(Type type, string text)
    {
        if (type.IsEnum)
            return $"Failed tried to parse enum {type.Name} from value {text}; exception: it has only {string.Join(", ", Enum.GetNames(type))}";
        string wanted = Type.GetTypeCode(type) switch
        {
            TypeCode.Int32 => "a whole number",
            TypeCode.Boolean => "True or False",
            TypeCode.DateTime => "a date",
            _ => "a number",
        };
        return $"\"{text}\" stands where {wanted} should";
    }

    private static string WithPoint(string text) => text.Replace(',', '.');
}
