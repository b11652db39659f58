namespace CoreUtils.Core;

public static class ProtoSpawnerExtensions
{
    public static T Spawn<T>(this IProtoSpawner spawner, T origin, SceneObject? parent) where T : Component =>
        spawner.Spawn(origin.Object, parent).Get<T>()!;
}
