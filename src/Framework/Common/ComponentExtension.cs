namespace Quarn.Core;

public static class ComponentExtension
{
    public static T GetOrAddComponent<T>(this Component it) where T : Component => it.Object.GetOrAddComponent<T>();
}
