namespace Quarn.Core;

public static class GameObjectExtension
{
    public static T GetOrAddComponent<T>(this SceneObject it) where T : Component => it.Get<T>() ?? it.Add<T>();
}
