namespace Engine;

/// <summary>Builds the objects that one file describes, without any callback. First the whole tree, then the values, since these name objects.</summary>
internal sealed class Draft(string file, string? scene)
{
    private readonly List<DraftPart> _parts = [];
    private readonly Dictionary<Component, DraftPart> _byComponent = [];
    private readonly HashSet<SceneObject> _placed = [], _layered = [];
    private readonly Stack<string> _files = [];

    private bool IsTemplate => scene == null;

    /// <summary>The topmost objects of a scene file.</summary>
    public static List<SceneObject> Scene(string file, string scene)
    {
        Run(Steps(file, scene));
        return [.. Tree.Roots(scene)];
    }

    /// <summary>The same in many short steps, for whoever has something else to do in between.</summary>
    public static IEnumerable<object?> Steps(string file, string scene)
    {
        var draft = new Draft(file, scene);
        foreach (var (key, value) in DataNode.Of(file).Map("a scene holds 'objects'"))
            if (key.Text != "objects")
                throw key.Error($"a scene holds 'objects', not '{key.Text}'");
            else
                foreach (object? step in draft.AddObjects(null, value))
                    yield return step;
        foreach (object? step in draft.Finish(Tree.Roots(scene)))
            yield return step;
    }

    /// <summary>Fills a template's root. Gives those of its parts that each copy must finish where it stands.</summary>
    public static List<DraftPart> Template(string file, SceneObject root)
    {
        var draft = new Draft(file, null);
        Run(draft.Place(root, file));
        Run(draft.Finish([root]));
        return draft._parts.FindAll(part => part.IsUnfinished);
    }

    private static void Run(IEnumerable<object?> steps)
    {
        foreach (object? _ in steps)
        {
        }
    }

    private IEnumerable<object?> AddObjects(SceneObject? parent, DataNode objects)
    {
        foreach (var (name, entry) in objects.Map("'objects' holds names with their contents"))
        {
            // What a placed template already has is changed, not doubled.
            var it = (parent is null ? null : ObjectNames.Down(parent, name.Text)) ?? SceneObject.Build(name.Text!, parent, scene);
            foreach (object? step in Fill(it, entry))
                yield return step;
            yield return null;
        }
    }

    private IEnumerable<object?> Fill(SceneObject it, DataNode entry)
    {
        var entries = entry.Map($"'{it.Name}' needs {{ }} with its contents");
        if (entry["use"] is { } template)
            foreach (object? step in Place(it, Templates.File(template.Text ?? "", template)))
                yield return step;
        foreach (var (key, value) in entries)
            if (key.Text == "objects")
                foreach (object? step in AddObjects(it, value))
                    yield return step;
            else if (key.Text != "use")
                Say(it, key, key.Text!, value);
    }

    private IEnumerable<object?> Place(SceneObject it, string template)
    {
        var content = DataNode.Of(template);
        if (_files.Contains(template))
            throw content.Error("this template uses itself");
        _files.Push(template);
        foreach (object? step in Fill(it, content))
            yield return step;
        _files.Pop();
        _placed.Add(it);
    }

    private void Say(SceneObject it, DataNode key, string name, DataNode value)
    {
        int cut = name.LastIndexOf('/');
        if (cut > 0)
        {
            string path = name[..cut];
            var inner = ObjectNames.Down(it, path)
                ?? throw key.Error($"'{it.Name}' has no object '{path}'" + Nearest.Hint(path, it.Children.Select(child => child.Name)));
            Say(inner, key, name[(cut + 1)..], value);
        }
        else if (char.IsLower(name.FirstOrDefault()))
            SayObject(it, key, name, value);
        else
            SayPart(it, key, name, value);
    }

    private void SayObject(SceneObject it, DataNode key, string name, DataNode value)
    {
        switch (name)
        {
            case "at":
                it.LocalPosition = value.Text == null ? (Vector3)DataValues.Read(typeof(Vector3), value)! : InDrawing(value);
                break;
            case "turn":
                it.LocalAngles = value.Items == null ? new Vector3(0, 0, DataValues.Number(value)) : (Vector3)DataValues.Read(typeof(Vector3), value)!;
                break;
            case "scale":
                it.LocalScale = value.Items == null ? new Vector3(DataValues.Number(value)) : DataValues.Vector(value, 2, 3, rest: 1).AsVector3();
                break;
            case "active":
                it.Active = (bool)DataValues.Read(typeof(bool), value)!;
                break;
            case "opacity":
                it.Opacity = DataValues.Number(value);
                break;
            case "tag":
                it.Tag = value.Text ?? throw value.Error("a name is wanted here");
                break;
            case "layer":
                it.Layer = Layers.Index(value);
                _layered.Add(it);
                break;
            case "objects":
                Run(AddObjects(it, value));
                break;
            default:
                string[] known = ["use", "at", "turn", "scale", "active", "opacity", "tag", "layer", "objects"];
                throw key.Error($"an object has no '{name}'; it has {string.Join(", ", known)}, and components, which begin with a capital letter");
        }
    }

    // A scene is composed once, by eye: things stand where its drawing has them.
    private static Vector3 InDrawing(DataNode group) => Pictures.Place(group.Text!, group.Folder) is { } place
        ? new Vector3(place, 0)
        : throw group.Error($"no drawing has '{group}'; write its place as [x, y] or as drawing/group");

    private void SayPart(SceneObject it, DataNode key, string name, DataNode value)
    {
        var type = DataTypes.Component(name, key);
        if (Package.Holds(file) && type.IsDefined(typeof(OwnScenesOnlyAttribute), inherit: true))
            throw key.Error($"{name} belongs to the program's own scenes, not to packages");
        if (value.IsNone || value.Items != null)
            Drop(it, type);
        foreach (var one in value.IsNone ? [] : value.Items ?? [value])
        {
            // One that a template or a companion brought is changed; of several in a list each is new.
            var part = (value.Items == null ? it.Components.FirstOrDefault(part => part.GetType() == type) : null) is { } present
                ? _byComponent[present]
                : Add(it, type, key);
            foreach (var (member, said) in one.Map($"{name} needs {{ }} with its values"))
                part.Say(member, said);
        }
    }

    private DraftPart Add(SceneObject it, Type type, DataNode key)
    {
        int before = it.Components.Count;
        var added = it.AddRaw(type);
        for (int i = before; i < it.Components.Count; i++)
        {
            var part = new DraftPart(it.Components[i], key);
            _parts.Add(part);
            _byComponent[part.Part] = part;
        }
        return _byComponent[added];
    }

    private void Drop(SceneObject it, Type type)
    {
        foreach (var part in it.Components.Where(part => part.GetType() == type).ToArray())
        {
            it.DropRaw(part);
            _parts.Remove(_byComponent[part]);
        }
    }

    private IEnumerable<object?> Finish(IReadOnlyList<SceneObject> roots)
    {
        foreach (var root in roots)
            SpreadLayers(root);
        foreach (var part in _parts)
        {
            part.Assign(part.Part, IsTemplate);
            yield return null;
        }
        var around = new Fitting(roots, _placed.Contains);
        foreach (var part in _parts)
        {
            part.Complete(part.Part, around, IsTemplate);
            yield return null;
        }
        foreach (var part in _parts)
            part.Check();
    }

    // Children stand in their parent's layer unless they name another.
    private void SpreadLayers(SceneObject it)
    {
        foreach (var child in it.Children)
        {
            if (!_layered.Contains(child) && child.Layer != it.Layer)
                child.Layer = it.Layer;
            SpreadLayers(child);
        }
    }
}
