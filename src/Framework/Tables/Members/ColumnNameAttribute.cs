namespace Quarn.Sheets;

/// <summary>The column that fills this member.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class ColumnNameAttribute(string columnName) : Attribute
{
    public string columnName { get; } = columnName;
}
