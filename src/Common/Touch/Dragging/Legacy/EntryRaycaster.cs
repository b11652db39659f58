namespace Utils.Motions.Core.DragDrop;

/// <summary>What a thing comes to lie on, seen through the finger.</summary>
public class EntryRaycaster(Camera camera, EntryRaycasterConfig config) : RaycasterCamera(camera)
{
    private static readonly Hit[] s_hits = new Hit[MotionRaycaster.maxRaycasts];

    public override Vector3 RayToWorld(Ray ray)
    {
        if (!RaycastProjection(ray, config, out var hit))
            return ray.At(config.maxRaycastDistance);
        var place = config.limits.Limit(hit.Point, Vector3.Zero);
        if (config.category is not { raycastFloor: true })
            return place;
        var floor = place with { Y = config.limits.GetTotalBounds().Min.Y };
        return RaycastProjection(WorldToRay(floor), config, out hit) ? config.limits.Limit(hit.Point, Vector3.Zero) : floor;
    }

    /// <summary>The first that the targets' filter wants, else the first that is not the dragged thing itself.</summary>
    public static bool RaycastProjection(Ray ray, EntryRaycasterConfig config, out Hit hit)
    {
        int count = Physics.Cast(ray, s_hits, (int)config.layersFilter, config.maxRaycastDistance);
        int found = -1;
        if (config.targetsFilter is { } isTarget)
            found = Array.FindIndex(s_hits, 0, count, it => ((Collider)it.Part!).Body is { } body && isTarget(body));
        if (found < 0)
            found = Array.FindIndex(s_hits, 0, count, it => ((Collider)it.Part!).Body != config.exception);
        hit = found >= 0 ? s_hits[found] : default;
        return found >= 0;
    }
}

public class EntryRaycasterConfig
{
    public DragEntryCategory? category;
    public required MotionLimitsBase limits;

    /// <summary>The dragged thing, which never is its own ground.</summary>
    public Body? exception;
    public float maxRaycastDistance = 10;
    public Predicate<Body>? targetsFilter;
    public Layer layersFilter = MotionRaycasterConfig.Touchable;
}
