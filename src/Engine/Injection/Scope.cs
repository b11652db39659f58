using Autofac;

namespace Engine;

/// <summary>
/// Everything that can be injected at one place: what its installers bind, then what the scopes above have. The program has one, below it
/// each scene, below that each copied template with installers. A scope disposes what it made.
/// </summary>
public sealed class Scope : IDisposable
{
    private static readonly Dictionary<SceneObject, Scope> s_byObject = [];
    private static readonly Dictionary<string, Scope> s_byScene = [];
    private static Scope? s_program;

    private readonly Scope? _above;
    private readonly ILifetimeScope _container;
    private readonly HashSet<IInitialize> _initialized = new(ReferenceEqualityComparer.Instance);

    private Scope(Scope? above, IReadOnlyList<Installer> installers, object[] with)
    {
        _above = above;
        foreach (var installer in installers)
            above!.Inject(installer, with);
        _container = above == null ? new ContainerBuilder().Build() : above._container.BeginLifetimeScope(Install);

        void Install(ContainerBuilder builder)
        {
            builder.Register(_ => this).ExternallyOwned();
            var bindings = new Bindings(builder);
            foreach (object it in with)
                bindings.Add(it.GetType(), _ => it, owned: false);
            foreach (var installer in installers)
                installer.Install(bindings);
        }
    }

    // Above everything; the program's own installers come with the first scene.
    private static Scope Program => s_program ??= new Scope(null, [], []);

    /// <summary>The nearest upwards: a dialog's, the scene's, the program's.</summary>
    public static Scope Of(SceneObject place)
    {
        if (s_byObject.Count > 0)
            for (var it = place; it is not null; it = it.Parent)
                if (s_byObject.TryGetValue(it, out var own))
                    return own;
        return s_byScene.GetValueOrDefault(place.Scene) ?? Program;
    }

    public T Get<T>(object? key = null) where T : class => key == null ? _container.Resolve<T>() : _container.ResolveKeyed<T>(key);

    public void Inject(object it) => Inject(it, []);

    public void Dispose()
    {
        _container.Dispose();
        foreach (var (place, _) in s_byObject.Where(pair => pair.Value == this).ToArray())
            s_byObject.Remove(place);
    }

    /// <summary>The first container of a process takes a tenth of a second; any thread may make it.</summary>
    internal static void WarmUp() => new ContainerBuilder().Build().BeginLifetimeScope(builder => builder.Register(_ => "")).Dispose();

    /// <summary>The installers of this object, which outlives all scenes, are above all scenes from now on.</summary>
    internal static void MakeProgram(SceneObject place) => s_program = Of(place);

    internal static void DropProgram() => s_program = null;

    /// <summary>Also those that nobody has asked for yet: whatever is wrong with one shows now.</summary>
    internal static void MakeServices()
    {
        foreach (var service in Program._container.ComponentRegistry.Registrations.SelectMany(it => it.Services).ToArray())
            Program._container.ResolveService(service);
    }

    /// <summary>Runs the installers of a scene in tree order and fills all its components, inactive ones too.</summary>
    internal static void OpenScene(string scene, IReadOnlyList<SceneObject> roots)
    {
        var installers = new List<Installer>();
        foreach (var root in roots)
            root.FindAll(inactive: true, installers);
        var scope = s_byScene[scene] = new Scope(Program, installers, []);
        var errors = new List<string>();
        foreach (var root in roots)
            scope.Fill(root, [], opened: null, errors);
        Throw(errors);
        scope.Initialize();
    }

    internal static void CloseScene(string scene)
    {
        if (s_byScene.Remove(scene, out var scope))
            scope.Dispose();
    }

    /// <summary>Fills a copied tree. Each object in it that has installers opens a scope of its own.</summary>
    internal static void InjectTree(SceneObject tree, object[] with)
    {
        var opened = new List<Scope>();
        var errors = new List<string>();
        Of(tree).Fill(tree, with, opened, errors);
        Throw(errors);
        foreach (var scope in opened)
            scope.Initialize();
    }

    internal static void Reset()
    {
        s_program?.Dispose();
        s_program = null;
        s_byObject.Clear();
        s_byScene.Clear();
    }

    private static void Throw(List<string> errors)
    {
        if (errors.Count > 0)
            throw new InvalidOperationException(string.Join('\n', errors));
    }

    private void Fill(SceneObject it, object[] with, List<Scope>? opened, List<string> errors)
    {
        var scope = this;
        if (opened != null && it.GetAll<Installer>() is { Count: > 0 } installers)
        {
            scope = s_byObject[it] = new Scope(this, installers, with);
            it.Own(new Ending(scope));
            opened.Add(scope);
        }
        foreach (var part in it.Components)
        {
            if (part is Installer)
                continue;
            try
            {
                scope.Inject(part, with);
            }
            catch (Exception error)
            {
                errors.Add($"{part.Path}: {error.GetBaseException().Message}");
            }
        }
        // A service made meanwhile may have come below this object; it was filled when it was made.
        for (int i = 0, count = it.Children.Count; i < count; i++)
            scope.Fill(it.Children[i], with, opened, errors);
    }

    private void Inject(object it, object[] with) => Injector.Inject(_container, it, with);

    private void Initialize()
    {
        foreach (var it in _container.Resolve<IEnumerable<IInitialize>>())
            if (!IsInitialized(it) && _initialized.Add(it))
                Guard.Run(it.Initialize, it);
    }

    private bool IsInitialized(IInitialize it) => _initialized.Contains(it) || _above?.IsInitialized(it) == true;

    // The object's children still use the scope in their destroy callbacks.
    private sealed class Ending(Scope scope) : IDisposable
    {
        public void Dispose() => Loop.Post(scope.Dispose);
    }
}
