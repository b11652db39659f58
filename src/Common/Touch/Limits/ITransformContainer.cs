namespace Utils.Motions;

/// <summary>Stands somewhere. Without an object its space is the world.</summary>
public interface ITransformContainer
{
    SceneObject? transformValue { get; }
}

public static class TransformContainerExtensions
{
    public static Matrix4x4 LocalToWorldMatrix(this ITransformContainer container) => container.transformValue is { } it ? it.ToWorld : Matrix4x4.Identity;

    public static Vector3 TransformPoint(this ITransformContainer container, Vector3 point) => Vector3.Transform(point, container.LocalToWorldMatrix());
}
