using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A field or property that goes into save files.</summary>
internal sealed class SavedField
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private static readonly ConcurrentDictionary<Type, SavedField[]> s_known = new();
    private readonly MemberInfo _info;

    private SavedField(MemberInfo info, Type type)
    {
        _info = info;
        Type = type;
        Before = info.GetCustomAttribute<SavedAttribute>()?.Before;
    }

    public string Name => _info.Name;

    /// <summary>Its name in older files, if it had another.</summary>
    public string? Before { get; }

    public Type Type { get; }

    /// <summary>Those of the base classes first.</summary>
    public static SavedField[] Of(Type type) => s_known.GetOrAdd(type, Read);

    /// <summary>What a list or array holds; none for other types.</summary>
    public static Type? ItemType(Type type) =>
        type.IsArray && type.GetArrayRank() == 1 ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
        : null;

    public static object New(Type type) =>
        type.IsValueType || type.GetConstructor(Own, Type.EmptyTypes) != null
            ? Activator.CreateInstance(type, nonPublic: true)!
            : RuntimeHelpers.GetUninitializedObject(type);

    public object? Get(object owner) => _info is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)_info).GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (_info is FieldInfo field)
            field.SetValue(owner, value);
        else
            ((PropertyInfo)_info).SetValue(owner, value);
    }

    private static SavedField[] Read(Type type)
    {
        var line = new Stack<Type>();
        for (var declaring = type; declaring != null && declaring != typeof(object); declaring = declaring.BaseType)
            line.Push(declaring);
        bool isRecord = !type.IsSubclassOf(typeof(EngineObject));
        // Colours, rectangles and their kin keep their values in properties.
        bool isOurStruct = type.IsValueType && type.Module == typeof(SavedField).Module;
        var fields = new List<SavedField>();
        foreach (var declaring in line)
            foreach (var info in declaring.GetMembers(Own))
            {
                bool isMarked = info.IsDefined(typeof(SavedAttribute));
                var found = info switch
                {
                    FieldInfo field when isMarked || (isRecord && field is { IsPublic: true, IsInitOnly: false }) => new SavedField(field, field.FieldType),
                    PropertyInfo { SetMethod: not null } property when isMarked || (isOurStruct && property.SetMethod.IsPublic) => new SavedField(property, property.PropertyType),
                    _ => null,
                };
                if (found != null && CanSave(found.Type))
                    fields.Add(found);
                else if (isMarked && !IsReference(found?.Type))
                    throw new NotSupportedException($"{type.Name}.{info.Name} can't be saved");
            }
        return [.. fields];
    }

    private static bool CanSave(Type type)
    {
        type = ItemType(type) ?? Nullable.GetUnderlyingType(type) ?? type;
        if (IsReference(type))
            return false;
        return type.IsPrimitive || type.IsEnum || type == typeof(string) || ItemType(type) != null
            || type.Namespace == typeof(Vector3).Namespace || type.Namespace?.StartsWith("System", StringComparison.Ordinal) != true;
    }

    /// <summary>Objects, assets and services: the scene gives them anew.</summary>
    private static bool IsReference(Type? type)
    {
        type = type == null ? null : ItemType(type) ?? type;
        return type != null && (type.IsSubclassOf(typeof(EngineObject)) || type.IsInterface || type.IsSubclassOf(typeof(Delegate)));
    }
}
