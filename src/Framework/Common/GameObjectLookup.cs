namespace Quarn.Core;

/// <summary>Finds components of active objects.</summary>
public static class GameObjectLookup
{
    public static T? ByTag<T>(string tag) where T : class => Scenes.Tagged<T>(tag);

    public static List<T> ByType<T>() where T : class => Scenes.FindAll<T>();

    /// <summary>The first one in a scene.</summary>
    public static T? FindComponent<T>(string scene) where T : class =>
        Scenes.Roots(scene).Where(root => root.IsActive).Select(root => root.Find<T>()).FirstOrDefault(found => found != null);

    /// <summary>Adds to the list.</summary>
    public static void FindComponents<T>(string scene, List<T> result) where T : class
    {
        foreach (var root in Scenes.Roots(scene))
            if (root.IsActive)
                root.FindAll(into: result);
    }
}
