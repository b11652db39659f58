using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Asks what a ray or a flying ball meets: nearest first, triggers too. Its object is the body's, its part the collider.</summary>
public static class Physics
{
    private static readonly List<Hit> s_hits = [];
    private static readonly DynamicTree.RayCastFilterPre s_isWanted = IsWanted;
    private static readonly DynamicTree.SweepCastFilterPre s_isWantedToo = IsWanted;
    private static readonly DynamicTree.RayCastFilterPost s_take = Take;
    private static readonly DynamicTree.SweepCastFilterPost s_takeToo = Take;

    private static int s_layers;
    private static Ray s_ray;

    /// <summary>How things fall, in units a second and second. What is drawn large falls too slowly with the usual value.</summary>
    public static Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    /// <returns>How many hits fitted in.</returns>
    public static int Cast(Ray ray, Span<Hit> into, int layers = -1, float length = 1000)
    {
        Begin(ray, layers);
        Solids.World.DynamicTree.RayCast((JVector)ray.Origin, (JVector)ray.Direction, length, s_isWanted, s_take, out _, out _, out _);
        return End(into);
    }

    public static int CastBall(Ray ray, float radius, Span<Hit> into, int layers = -1, float length = 1000)
    {
        Begin(ray, layers);
        Solids.World.DynamicTree.SweepCastSphere(radius, (JVector)ray.Origin, (JVector)ray.Direction, length, s_isWantedToo, s_takeToo, out _, out _, out _, out _, out _);
        return End(into);
    }

    private static void Begin(Ray ray, int layers)
    {
        Solids.Settle();
        (s_ray, s_layers) = (ray, layers);
    }

    private static int End(Span<Hit> into)
    {
        s_hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        int count = Math.Min(s_hits.Count, into.Length);
        for (int i = 0; i < count; i++)
            into[i] = s_hits[i];
        // Kept, they would hold a whole scene.
        s_hits.Clear();
        return count;
    }

    private static bool IsWanted(IDynamicTreeProxy proxy) => proxy is Form { Collider: var collider } && (s_layers & 1 << collider.Object.Layer) != 0;

    // Saying no to each hit makes the search go on to the next.
    private static bool Take(DynamicTree.RayCastResult hit)
    {
        // No normal: the ray begins inside.
        if (hit.Normal != JVector.Zero)
            Add((Form)hit.Entity!, s_ray.At(hit.Lambda), hit.Lambda);
        return false;
    }

    private static bool Take(DynamicTree.SweepCastResult hit)
    {
        Add((Form)hit.Entity!, hit.Lambda > 0 ? (Vector3)hit.PointB : s_ray.Origin, hit.Lambda);
        return false;
    }

    private static void Add(Form form, Vector3 point, float distance)
    {
        var collider = form.Collider;
        // Of a mesh in many parts only the nearest counts.
        int known = s_hits.FindIndex(hit => ReferenceEquals(hit.Part, collider));
        var found = new Hit(collider.Solid?.Body?.Object ?? collider.Object, collider, point, distance);
        if (known < 0)
            s_hits.Add(found);
        else if (distance < s_hits[known].Distance)
            s_hits[known] = found;
    }
}
