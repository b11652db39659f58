namespace Engine;

public static class Scenes
{
    public static string Active { get => throw new NotImplementedException(); }
    public static IReadOnlyList<SceneObject> Roots(string scene) => throw new NotImplementedException();
    public static Operation? Load(string name, bool beside = false) => throw new NotImplementedException();
    public static Operation Unload(string name) => throw new NotImplementedException();
    public static event Action<string>? Loaded { add { } remove { } }
    public static event Action<string>? Unloaded { add { } remove { } }
    public static T? Find<T>(bool inactive = false) where T : class => throw new NotImplementedException();
    public static List<T> FindAll<T>(bool inactive = false) where T : class => throw new NotImplementedException();
    public static SceneObject? Tagged(string tag) => throw new NotImplementedException();
    public static T? Tagged<T>(string tag) where T : class => throw new NotImplementedException();
}
