using Autofac;

namespace Engine;

/// <summary>
/// Says what the parts around it may ask for. Those of a scene fill the scene's scope in tree order; in a copied template each object
/// with installers opens a scope of its own.
/// </summary>
public abstract class Installer : Component
{
    private Bindings? _bindings;

    private Bindings Bindings => _bindings ?? throw new InvalidOperationException("Bindings are made in InstallBindings only");

    public abstract void InstallBindings();

    /// <summary>An existing object, under its classes and interfaces; none binds nothing.</summary>
    protected void Bind(object? it, object? key = null)
    {
        if (it.Exists())
            Bindings.Add(it.GetType(), _ => it, key, owned: false);
    }

    /// <summary>All components and assets that the scene file gives this installer.</summary>
    protected void BindFields()
    {
        foreach (var member in Members.Of(GetType()).Values)
            if (member.Get(this) is EngineObject it)
                Bind(it);
    }

    /// <summary>Made once, when first asked for. A component comes on an object of its own below this one.</summary>
    protected void Bind<T>(params object[] with) where T : class => Bindings.Add(typeof(T), Make<T>(with));

    /// <summary>The same, under this one name.</summary>
    protected void Bind<TAs, T>(params object[] with) where T : class, TAs => Bindings.AddAs(typeof(TAs), Make<T>(with));

    /// <summary>Copied once, when first asked for.</summary>
    protected void BindCopy<T>(T template, SceneObject? parent = null) where T : Component =>
        Bindings.Add(typeof(T), _ => SceneObject.Copy(template, parent ?? Object), key: null, owned: false);

    internal void Install(Bindings bindings)
    {
        _bindings = bindings;
        try
        {
            InstallBindings();
        }
        finally
        {
            _bindings = null;
        }
    }

    private Func<IComponentContext, object> Make<T>(object[] with) where T : class => context =>
    {
        if (!typeof(T).IsSubclassOf(typeof(Component)))
            return Injector.Make(context, typeof(T), with);
        var place = SceneObject.Build(typeof(T).Name, Object, Object.Scene);
        var made = place.AddRaw(typeof(T));
        Scope.InjectTree(place, with);
        if (Object.IsAwake)
            place.Wake();
        return made;
    };
}
