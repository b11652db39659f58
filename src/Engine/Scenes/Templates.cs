namespace Engine;

/// <summary>Objects that are only there to be copied, one a file.</summary>
internal static class Templates
{
    private const string Extension = ".template.yaml";

    private static readonly Dictionary<string, SceneObject> s_roots = [];
    private static readonly Dictionary<SceneObject, List<DraftPart>> s_unfinished = [];

    public static string File(string name, DataNode place) => Assets.File(name, place.Folder, Extension)
        ?? throw place.Error($"no template '{name}'" + Nearest.Hint(name, Assets.Files(Extension).Select(NameOf)));

    public static SceneObject Get(string name, DataNode place) => Get(File(name, place));

    /// <summary>None for an unknown name.</summary>
    public static SceneObject? Find(string name, string folder) => Assets.File(name, folder, Extension) is { } file ? Get(file) : null;

    /// <summary>What a copy of a template takes from the scene into which it comes.</summary>
    public static void Complete(SceneObject original, SceneObject copy, Func<EngineObject, EngineObject?> partner)
    {
        while (original.Parent is { } parent)
            original = parent;
        if (!s_unfinished.TryGetValue(original, out var parts))
            return;
        foreach (var part in parts)
            if (partner(part.Part) is Component made)
                part.Assign(made, isTemplate: false);
        var around = new Fitting(Tree.Roots(copy.Scene), it => it == copy);
        foreach (var part in parts)
            if (partner(part.Part) is Component made)
                part.Complete(made, around, isTemplate: false);
    }

    /// <summary>Reads changed files again. What still holds an old template can go on copying it.</summary>
    public static void Reread() => s_roots.Clear();

    public static void Forget()
    {
        s_roots.Clear();
        s_unfinished.Clear();
    }

    private static SceneObject Get(string file)
    {
        if (s_roots.TryGetValue(file, out var known))
            return known;
        // Known before it is filled: its parts may name the template itself.
        var root = s_roots[file] = SceneObject.Build(NameOf(file), null, null);
        try
        {
            var unfinished = Draft.Template(file, root);
            if (unfinished.Count > 0)
                s_unfinished[root] = unfinished;
            return root;
        }
        catch
        {
            s_roots.Remove(file);
            throw;
        }
    }

    private static string NameOf(string file) => Path.GetFileName(file)[..^Extension.Length];
}
