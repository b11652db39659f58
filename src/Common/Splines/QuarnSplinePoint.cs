namespace QuarnGeometry.Core;

/// <summary>In scene files `[x, y]` is a smooth point; `{ position: [x, y], type: Line }` has the rest, too.</summary>
public struct QuarnSplinePoint(Vector3 position)
{
    public Vector3 position = position;
    public Vector2 uv;

    /// <summary>From the position on.</summary>
    public Vector3 nextDirection, prevDirection;

    /// <summary>How far borders stand off on each side.</summary>
    public float widthLeft = 1, widthRight = 1;
    public QuarnSplinePointType type = QuarnSplinePointType.Spline;

    public QuarnSplinePoint() : this(Vector3.Zero) { }

    /// <summary>Into the world.</summary>
    public readonly QuarnSplinePoint Transform(SceneObject transform)
    {
        ref readonly var toWorld = ref transform.ToWorld;
        return this with
        {
            position = Vector3.Transform(position, toWorld),
            nextDirection = Vector3.TransformNormal(nextDirection, toWorld),
            prevDirection = Vector3.TransformNormal(prevDirection, toWorld),
        };
    }
}
