namespace Engine;

/// <summary>What a pointer or a ray meets. Without an object: nothing.</summary>
public record struct Hit(SceneObject Object, Component? Part, Vector3 Point, float Distance);
