using Autofac;

namespace Engine;

/// <summary>What the installers of one scope have bound so far.</summary>
internal sealed class Bindings(ContainerBuilder builder)
{
    // Everything is one of these; asking for them would give anybody.
    private static readonly HashSet<Type> s_everybody = [typeof(object), typeof(EngineObject), typeof(Component), typeof(Asset), typeof(Installer), typeof(ValueType)];


    /// <summary>Under its own type, the classes above it and its interfaces.</summary>
    public void Add(Type type, Func<IComponentContext, object> make, object? key = null, bool owned = true)
    {
        var names = new List<Type>();
        for (var it = type; it != null && !s_everybody.Contains(it); it = it.BaseType)
            names.Add(it);
        names.AddRange(type.GetInterfaces().Where(it => it.Namespace?.StartsWith("System", StringComparison.Ordinal) != true));
        Register(names, make, key, owned);
    }

    public void AddAs(Type name, Func<IComponentContext, object> make) => Register([name], make, key: null, owned: true);

    private void Register(List<Type> names, Func<IComponentContext, object> make, object? key, bool owned)
    {
        bool isUnderWay = false;
        var registration = builder.Register(context =>
        {
            // Copies and new components are filled by a look-up of their own, in which the container can't see the circle.
            if (isUnderWay)
                throw new InvalidOperationException($"{names[0].Name} needs itself");
            isUnderWay = true;
            try
            {
                return make(context);
            }
            finally
            {
                isUnderWay = false;
            }
        }).SingleInstance();
        if (!owned)
            registration.ExternallyOwned();
        foreach (var name in names)
        {
            if (key != null)
                registration.Keyed(key, name);
            else
                registration.As(name);
        }
    }
}
