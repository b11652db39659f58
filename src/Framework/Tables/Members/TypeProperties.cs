using System.Reflection;
using Quarn.Sheets.Api;

namespace Quarn.Sheets;

/// <summary>What columns can fill in a row type: every property with a setter, and the fields that are marked with a column's name.</summary>
public class TypeProperties
{
    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
    private static readonly Dictionary<Type, TypeProperties> s_known = [];
    private readonly List<Column> _properties = [];

    public TypeProperties(IEnumerable<PropertyInfo> properties, IEnumerable<FieldInfo> fields)
    {
        foreach (var property in properties.Where(property => property.CanWrite))
            Add(new ColumnProperty(Name(property) ?? property.Name, property), property);
        foreach (var field in fields)
            if (Name(field) is { } name)
                Add(new ColumnField(name, field), field);
    }

    public static TypeProperties Of(Type type)
    {
        if (!s_known.TryGetValue(type, out var known))
            s_known[type] = known = new TypeProperties(type.GetProperties(All), type.GetFields(All));
        return known;
    }

    /// <summary>In the same letter case.</summary>
    public Column? Find(string columnName) => _properties.Find(column => column.columnName == columnName);

    /// <summary>The member for each header, none where nothing is called so.</summary>
    /// <exception cref="ArgumentException">Two headers fill the same member.</exception>
    internal Column?[] Match(IReadOnlyList<string> header)
    {
        var columns = header.Select(Find).ToArray();
        var twice = columns.Where(column => column != null).GroupBy(column => column).FirstOrDefault(group => group.Count() > 1);
        return twice == null ? columns : throw new ArgumentException($"The column {twice.Key!.columnName} stands there twice");
    }

    private static string? Name(MemberInfo member) => member.GetCustomAttribute<ColumnNameAttribute>()?.columnName;

    private void Add(Column column, MemberInfo member)
    {
        column.customParser = member.GetCustomAttribute<CustomParserAttribute>()?.Create();
        var converters = member.GetCustomAttribute<SheetConverterAttribute>();
        column.converterFromSheet = converters?.CreateFromSheetConverter();
        column.converterToSheet = converters?.CreateToSheetConverter();
        _properties.Add(column);
    }
}
