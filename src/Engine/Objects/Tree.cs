namespace Engine;

/// <summary>The topmost objects of each loaded scene.</summary>
internal static class Tree
{
    /// <summary>Where objects live that stay when scenes change.</summary>
    public const string Survivors = "(survivors)";

    private static readonly Dictionary<string, List<SceneObject>> s_roots = [];
    private static readonly List<string> s_scenes = [];

    /// <summary>New objects without a parent belong to it.</summary>
    public static string ActiveScene { get; set; } = "";

    /// <summary>In the order of loading.</summary>
    public static IReadOnlyList<string> Scenes => s_scenes;

    public static List<SceneObject> Roots(string scene)
    {
        if (!s_roots.TryGetValue(scene, out var roots))
        {
            s_roots[scene] = roots = [];
            s_scenes.Add(scene);
        }
        return roots;
    }

    /// <summary>Forgets an unloaded scene, whose objects are destroyed.</summary>
    public static void Remove(string scene)
    {
        s_roots.Remove(scene);
        s_scenes.Remove(scene);
    }

    public static void Reset()
    {
        s_roots.Clear();
        s_scenes.Clear();
        ActiveScene = "";
    }
}
