namespace CoreUtils.Core;

/// <summary>A new copy each time.</summary>
public class RuntimeSpawner : IProtoSpawner
{
    public SceneObject Spawn(SceneObject origin, SceneObject? parent) => SceneObject.Copy(origin, parent);
}
