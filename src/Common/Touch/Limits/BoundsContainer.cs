namespace Utils.Motions;

/// <summary>A box that moves with its object.</summary>
public class BoundsContainer : Component, IBoundsContainer, ITransformContainer
{
    [FromScene] public Bounds bounds = new(Vector3.Zero, Vector3.One);

    public Bounds boundsContainerValue
    {
        get => bounds;
        set => bounds = value;
    }

    public SceneObject? transformValue => Object;

    /// <param name="point">In the world.</param>
    public bool Contains(Vector3 point) => bounds.Contains(Vector3.Transform(point, Object.ToLocal));
}
