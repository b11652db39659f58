using Utils.Motions.Core;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Motions.Core.PointClick;

namespace Utils.Motions;

/// <summary>What lies under a finger, nearest first.</summary>
public class MotionRaycaster
{
    public const int maxRaycasts = 100;

    private readonly Hit[] _raycastHits = new Hit[maxRaycasts];
    private int _size;

    public MotionRaycasterConfig config { get; set; } = new();

    private ReadOnlySpan<Hit> Hits => _raycastHits.AsSpan(0, _size);

    public void BuildRaycast(Ray ray) => _size = Cast(ray, _raycastHits);

    /// <summary>What the finger would take. Places let it through, and so do walls.</summary>
    public MotionEntry? GetFirstEntry()
    {
        foreach (var hit in Hits)
        {
            if (!hit.Part.Exists())
                continue;
            if (hit.Part is Collider { Trigger: true } trigger)
            {
                if (trigger.Object.Get<DragSnappingBase>() != null)
                    continue;
                if (trigger.Object.Get<MotionEntryBlock>() != null)
                    return null;
                if (trigger.Object.Get<MotionEntryPointClick>() is { } click && MotionEntryFilter(click))
                    return click;
            }
            if (hit.Object.Get<MotionEntry>() is { } entry && MotionEntryFilter(entry))
                return entry;
        }
        return null;
    }

    public bool MotionEntryFilter(MotionEntry entry) =>
        entry.isMotionAllowed && (config.filters.Count == 0 || config.filters.Exists(filter => filter.AllowMotion(entry)));

    /// <summary>All places under the finger that the thing doesn't carry itself.</summary>
    public void GetSnappingList(MotionEntry entry, List<DragSnappingBase> list)
    {
        list.Clear();
        foreach (var hit in Hits)
            if (hit.Part is Collider { Trigger: true } trigger && trigger.Exists() && trigger.Object.Get<DragSnappingBase>() is { } place && !place.IsChild(entry.Object))
                list.Add(place);
    }

    public void GetHits(List<Hit> list)
    {
        list.Clear();
        list.AddRange(Hits);
    }

    public void All<T>(List<T> list) where T : class
    {
        list.Clear();
        foreach (var hit in Hits)
            if ((hit.Object.Get<T>() ?? hit.Part!.Object.Get<T>()) is { } found)
                list.Add(found);
    }

    public T? First<T>(Predicate<T>? filter = null) where T : class => First(Hits, filter);

    /// <summary>With a ray of its own; what was built before stays.</summary>
    public T? Raycast<T>(Ray ray, Predicate<T>? filter = null) where T : class
    {
        var hits = new Hit[maxRaycasts];
        return First(hits.AsSpan(0, Cast(ray, hits)), filter);
    }

    /// <summary>Only the nearest thing behind `skip` counts.</summary>
    public T? RaycastFirst<T>(Ray ray, SceneObject skip, Predicate<T>? filter = null) where T : class
    {
        var hits = new Hit[maxRaycasts];
        int count = Cast(ray, hits);
        int first = Array.FindIndex(hits, 0, count, hit => hit.Object != skip);
        return first >= 0 && hits[first].Object.Get<T>() is { } found && (filter == null || filter(found)) ? found : null;
    }

    private int Cast(Ray ray, Hit[] hits) => Physics.Cast(ray, hits, (int)config.layersFilter, config.maxRaycastDistance);

    private static T? First<T>(ReadOnlySpan<Hit> hits, Predicate<T>? filter) where T : class
    {
        foreach (var hit in hits)
            if (hit.Object.Get<T>() is { } found && (filter == null || filter(found)))
                return found;
        return null;
    }
}
