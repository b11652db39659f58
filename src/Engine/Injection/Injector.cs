using System.Collections.Concurrent;
using System.Reflection;
using Autofac;
using Autofac.Core;

namespace Engine;

/// <summary>Fills what is marked [Inject]: fields first, then properties, then methods; base classes before derived ones.</summary>
internal static class Injector
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, Action<IComponentContext, object, object[]>[]> s_plans = new();

    /// <summary>What fits among `with` goes before what the scope has.</summary>
    public static void Inject(IComponentContext scope, object target, object[] with)
    {
        foreach (var step in s_plans.GetOrAdd(target.GetType(), Plan))
            step(scope, target, with);
    }

    /// <summary>Through the constructor with the most arguments that can all be had.</summary>
    public static object Make(IComponentContext scope, Type type, object[] with)
    {
        var constructors = type.GetConstructors().OrderByDescending(it => it.GetParameters().Length).ToArray();
        if (constructors.Length == 0)
            throw new InvalidOperationException($"{type.Name} has no public constructor");
        foreach (var constructor in constructors)
        {
            var parameters = constructor.GetParameters();
            if (constructor != constructors[^1] && !parameters.All(it => it.HasDefaultValue || with.Any(it.ParameterType.IsInstanceOfType) || scope.IsRegistered(it.ParameterType)))
                continue;
            object? made = constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, [.. parameters.Select(it =>
                Given(it.ParameterType, with) ?? (it.HasDefaultValue ? scope.ResolveOptional(it.ParameterType) ?? it.DefaultValue : Find(scope, it.ParameterType, null, type)))], null);
            Inject(scope, made, with);
            return made;
        }
        throw new InvalidOperationException($"No constructor of {type.Name} fits");
    }

    private static Action<IComponentContext, object, object[]>[] Plan(Type type)
    {
        var steps = new List<Action<IComponentContext, object, object[]>>();
        for (var it = type; it != null && it != typeof(object) && it != typeof(Component); it = it.BaseType)
            steps.InsertRange(0, StepsOf(it));
        return [.. steps];
    }

    private static IEnumerable<Action<IComponentContext, object, object[]>> StepsOf(Type type)
    {
        foreach (var field in type.GetFields(Own))
            if (field.GetCustomAttribute<InjectAttribute>() is { } mark)
                yield return (scope, target, with) =>
                {
                    if ((Given(field.FieldType, with) ?? Find(scope, field.FieldType, mark, type)) is { } value)
                        field.SetValue(target, value);
                };
        foreach (var property in type.GetProperties(Own))
            if (property.GetCustomAttribute<InjectAttribute>() is { } mark)
                yield return (scope, target, with) =>
                {
                    if ((Given(property.PropertyType, with) ?? Find(scope, property.PropertyType, mark, type)) is { } value)
                        property.SetValue(target, value);
                };
        foreach (var method in type.GetMethods(Own))
        {
            // An override is called where its base class declares it.
            if (method.GetCustomAttribute<InjectAttribute>(inherit: false) is not { } mark
                || (method.GetBaseDefinition() is var first && first != method && first.IsDefined(typeof(InjectAttribute))))
                continue;
            var parameters = method.GetParameters();
            yield return (scope, target, with) =>
            {
                object?[] values = [.. parameters.Select(it => Given(it.ParameterType, with) ?? Find(scope, it.ParameterType, mark, type))];
                if (!mark.Optional || !values.Contains(null))
                    method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, values, null);
            };
        }
    }

    private static object? Given(Type type, object[] with) => Array.Find(with, type.IsInstanceOfType);

    private static object? Find(IComponentContext scope, Type type, InjectAttribute? mark, Type asking)
    {
        Service service = mark?.Key == null ? new TypedService(type) : new KeyedService(mark.Key, type);
        if (scope.TryResolveService(service, out object? found))
            return found;
        return mark?.Optional == true ? null : throw new InvalidOperationException($"{asking.Name} asks for {type.Name}{(mark?.Key is { } key ? $" '{key}'" : "")}, which nobody binds");
    }
}
