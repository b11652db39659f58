namespace Utils.Motions.Core.DragDrop;

/// <summary>A room seen from inside.</summary>
public class MotionLimitsBox : Component, IBoundsContainer, ITransformContainer
{
    [FromScene] public Bounds limits = new(Vector3.Zero, Vector3.One);

    /// <summary>How far beside a wall still counts as on it.</summary>
    [FromScene] public float comparationEps = 0.001f;

    /// <summary>Off: the box moves and turns with the object.</summary>
    [FromScene] public bool worldPosition = true;
    [FromScene] public bool isActive = true;

    public Bounds boundsContainerValue
    {
        get => limits;
        set => limits = value;
    }

    public SceneObject? transformValue => worldPosition ? null : Object;

    private Matrix4x4 ToBox => worldPosition ? Matrix4x4.Identity : Object.ToLocal;

    private Matrix4x4 ToWorld => worldPosition ? Matrix4x4.Identity : Object.ToWorld;

    /// <summary>The nearest wall that the ray meets from inside: from before the room its far wall or its floor.</summary>
    public bool Raycast(Ray ray, out float enter)
    {
        var toBox = ToBox;
        Vector3 origin = Vector3.Transform(ray.Origin, toBox), way = Vector3.TransformNormal(ray.Direction, toBox);
        enter = float.MaxValue;
        bool isHit = false;
        for (int axis = 0; axis < 3; axis++)
            for (int side = -1; side <= 1; side += 2)
            {
                float wall = limits.Center[axis] + side * limits.Size[axis] / 2;
                // From outside a wall can be seen through.
                if ((wall - origin[axis]) * side < 0 || way[axis] * side <= 0)
                    continue;
                float distance = (wall - origin[axis]) / way[axis];
                if (distance <= 0 || distance >= enter || !IsOnWall(origin + way * distance, axis))
                    continue;
                enter = distance;
                isHit = true;
            }
        return isHit;
    }

    /// <summary>How far something of this size sticks out.</summary>
    public Vector3 LimitsViolation(Vector3 position, Vector3 size)
    {
        var local = Vector3.Transform(position, ToBox);
        // What is too large for the room stays in its middle.
        var room = Vector3.Max((limits.Size - size) / 2, Vector3.Zero);
        var violation = new Vector3(
            LimitsViolation(limits.Center.X - room.X, limits.Center.X + room.X, local.X),
            LimitsViolation(limits.Center.Y - room.Y, limits.Center.Y + room.Y, local.Y),
            LimitsViolation(limits.Center.Z - room.Z, limits.Center.Z + room.Z, local.Z));
        return Vector3.TransformNormal(violation, ToWorld);
    }

    public bool Contains(Vector3 position, Vector3 size) => (limits with { Size = limits.Size + size }).Contains(Vector3.Transform(position, ToBox));

    public void CopyFromCollider()
    {
        if (Object.Get<Collider>() is { } collider)
            limits = collider.Bounds;
    }

    private static float LimitsViolation(float min, float max, float value) => value < min ? value - min : value > max ? value - max : 0;

    private bool IsOnWall(Vector3 point, int axis)
    {
        var away = Vector3.Abs(point - limits.Center) - limits.Size / 2;
        away[axis] = float.MinValue;
        return away.X < comparationEps && away.Y < comparationEps && away.Z < comparationEps;
    }
}
