namespace CoreUtils.Core;

public interface IProtoSpawner
{
    SceneObject Spawn(SceneObject origin, SceneObject? parent);
}
