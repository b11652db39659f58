using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// What data files can set on a type: members marked [FromScene], the public settable properties of the engine's own components,
/// and the public members of plain records.
/// </summary>
internal static class Members
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, IReadOnlyDictionary<string, Member>> s_known = new();

    private static readonly ConcurrentDictionary<Type, Member[]> s_required = new();

    public static IReadOnlyDictionary<string, Member> Of(Type type) => s_known.GetOrAdd(type, Read);

    public static Member[] Required(Type type) => s_required.GetOrAdd(type, type => [.. Of(type).Values.Where(member => member.Required)]);

    /// <summary>`_lightSeconds` and `LightSeconds` are `lightSeconds` in files.</summary>
    public static string FileName(string name)
    {
        name = name.TrimStart('_');
        return char.ToLowerInvariant(name[0]) + name[1..];
    }

    /// <summary>The event that a file names, private ones too.</summary>
    public static EventInfo? Event(Type type, string name)
    {
        for (var declaring = type; declaring != null; declaring = declaring.BaseType)
            if (declaring.GetEvents(Own).FirstOrDefault(e => FileName(e.Name) == name) is { } found)
                return found;
        return null;
    }

    private static Dictionary<string, Member> Read(Type type)
    {
        var members = new Dictionary<string, Member>();
        if (type.IsPrimitive || type.IsEnum || type == typeof(string))
            return members;
        // Base classes first, so that files set their values first; a name of a derived class replaces one above.
        var line = new Stack<Type>();
        for (var declaring = type; declaring != null && declaring != typeof(object); declaring = declaring.BaseType)
            line.Push(declaring);
        bool isRecord = !type.IsSubclassOf(typeof(EngineObject));
        foreach (var declaring in line)
            foreach (var info in declaring.GetMembers(Own))
                if (IsSettable(info, isRecord))
                    members[FileName(info.Name)] = new Member(info, FileName(info.Name));
        return members;
    }

    private static bool IsSettable(MemberInfo info, bool isRecord)
    {
        if (info.IsDefined(typeof(FromSceneAttribute)))
            return true;
        bool isOpen = isRecord || (info.Module == typeof(Members).Module && info.DeclaringType != typeof(EngineObject));
        return isOpen && info switch
        {
            FieldInfo field => isRecord && field.IsPublic && !field.IsInitOnly,
            PropertyInfo property => property.SetMethod?.IsPublic == true && property.GetMethod != null && property.GetIndexParameters().Length == 0,
            _ => false,
        };
    }
}
