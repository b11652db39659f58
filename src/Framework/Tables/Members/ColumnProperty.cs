using System.Reflection;

namespace Quarn.Sheets;

public class ColumnProperty(string columnName, PropertyInfo propertyInfo) : Column(columnName, propertyInfo.PropertyType)
{
    public override void SetValue(object instance, object? value) => propertyInfo.SetValue(instance, value);
}
