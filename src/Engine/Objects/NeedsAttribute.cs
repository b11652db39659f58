using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Components that are added with this one when its object has none.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class NeedsAttribute(params Type[] companions) : Attribute
{
    private static readonly ConcurrentDictionary<Type, Type[]> s_known = new();

    private readonly Type[] _companions = companions;

    internal static Type[] Of(Type type) => s_known.GetOrAdd(type, static type => [.. type.GetCustomAttributes<NeedsAttribute>().SelectMany(needs => needs._companions)]);
}
