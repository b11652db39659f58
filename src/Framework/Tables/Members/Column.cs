using Quarn.Sheets.Api;

namespace Quarn.Sheets;

/// <summary>A member of a row type and the column that fills it.</summary>
public abstract class Column(string columnName, Type columnType)
{
    public string columnName { get; } = columnName;

    public Type columnType { get; } = columnType;

    public ICustomParser? customParser { get; set; }

    public IToSheet? converterToSheet { get; set; }

    public IFromSheet? converterFromSheet { get; set; }

    public abstract void SetValue(object instance, object? value);
}
