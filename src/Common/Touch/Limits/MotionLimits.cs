namespace Utils.Motions.Core.DragDrop;

/// <summary>One box or several that meet, such as the rooms of a floor.</summary>
public class MotionLimits : MotionLimitsBase, IBoundsContainerArray
{
    private EntryColliders? _colliders;
    private IBoundsContainer[] _containers = [];

    [FromScene] public MotionLimitsBox[] boxes = [];

    /// <summary>Only places inside it may take things.</summary>
    [FromScene] public BoundsContainer? snappingBounds;

    /// <summary>Further walls that don't stop what lies in a hand.</summary>
    [FromScene] public SceneObject[] limitColliders = [];
    [FromScene] public bool useSelfColliders = true;

    /// <summary>Its height.</summary>
    [FromScene] public float floor;

    /// <summary>The depth at which things stay when the finger points past all walls.</summary>
    [FromScene] public float front;

    public override EntryColliders colliders => _colliders ??= new EntryColliders(
        limitColliders.SelectMany(it => it.FindAll<Collider>()).Concat(useSelfColliders ? Object.FindAll<Collider>() : []));

    public IBoundsContainer[] boundsArray
    {
        get
        {
            if (_containers.Length != boxes.Length)
                _containers = [.. boxes];
            return _containers;
        }
    }

    public override bool RaycastFront(Ray ray, out float enter) => ray.Hits(new Plane(-Vector3.UnitZ, front), out enter);

    public bool RaycastFloor(Ray ray, out float enter) => ray.Hits(new Plane(Vector3.UnitY, -floor), out enter);

    public override bool Raycast(Ray ray, out float enter)
    {
        enter = 0;
        bool isHit = false;
        foreach (var box in boxes)
        {
            if (!box.isActive || !box.Raycast(ray, out float distance))
                continue;
            enter = MathF.Max(enter, distance);
            isHit = true;
        }
        return isHit;
    }

    public override Vector3 Limit(Vector3 position, Vector3 size) => position - Violation(position, size);

    public override bool Contains(Vector3 position, Vector3 size) => Violation(position, size).LengthSquared() < 1e-10f;

    public override Bounds GetTotalBounds()
    {
        Bounds? all = null;
        foreach (var box in boxes)
            if (box.isActive)
                all = (all ?? box.limits).With(box.limits.Min).With(box.limits.Max);
        return all ?? default;
    }

    public override float GetFloor() => floor;

    public override bool CheckSnappingBounds(Bounds bounds) => snappingBounds == null || snappingBounds.Contains(bounds.Min) && snappingBounds.Contains(bounds.Max);

    // Of the nearest box: it is enough to be in one.
    private Vector3 Violation(Vector3 position, Vector3 size)
    {
        Vector3? nearest = null;
        foreach (var box in boxes)
            if (box.isActive && box.LimitsViolation(position, size) is var violation && !(violation.LengthSquared() >= nearest?.LengthSquared()))
                nearest = violation;
        return nearest ?? Vector3.Zero;
    }
}
