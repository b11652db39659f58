using System.Reflection;

namespace Quarn.Sheets;

public class ColumnField(string columnName, FieldInfo fieldInfo) : Column(columnName, fieldInfo.FieldType)
{
    public override void SetValue(object instance, object? value) => fieldInfo.SetValue(instance, value);
}
