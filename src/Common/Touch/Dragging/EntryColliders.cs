namespace Utils.Motions.Core.DragDrop;

/// <summary>All colliders of a thing or of a room's walls. Which of them are solid is settled once.</summary>
public class EntryColliders
{
    private static readonly Hit[] s_hits = new Hit[MotionRaycaster.maxRaycasts];

    private readonly Collider[] _colliders, _solid;

    public EntryColliders(IEnumerable<Collider> colliders)
    {
        _colliders = [.. colliders];
        _solid = [.. _colliders.Where(collider => !collider.Trigger)];
    }

    public void SetCollisionsEnabled(EntryColliders other, bool value)
    {
        foreach (var mine in _colliders)
            foreach (var theirs in other._colliders)
                if (mine != null && theirs != null)
                    mine.Ignore(theirs, !value);
    }

    public void SetTrigger(bool value)
    {
        foreach (var collider in _solid)
            if (collider != null)
                collider.Trigger = value;
    }

    /// <summary>The share of a way that the thing can go until it would push something.</summary>
    public float FreeWay(Vector3 way)
    {
        float length = way.Length();
        if (_solid.Length == 0 || length < 1e-4f)
            return 1;
        var bounds = GetBounds();
        float radius = MathF.Min(bounds.Size.X, bounds.Size.Y) / 2;
        int count = Physics.CastBall(new Ray(bounds.Center, way / length), radius, s_hits, length: length);
        for (int i = 0; i < count; i++)
            if (s_hits[i].Part is Collider { Trigger: false } other && !_colliders.Contains(other) && !_solid[0].Ignores(other))
                return s_hits[i].Distance / length;
        return 1;
    }

    /// <summary>The upright box around the solid ones, or around all when none is solid.</summary>
    public Bounds GetBounds()
    {
        var all = _solid.Length > 0 ? _solid : _colliders;
        if (all.Length == 0)
            return default;
        var bounds = all[0].Bounds;
        foreach (var collider in all)
            bounds = bounds.With(collider.Bounds.Min).With(collider.Bounds.Max);
        return bounds;
    }

    public Vector3 GetBottomPoint()
    {
        var bounds = GetBounds();
        return bounds.Center - new Vector3(0, bounds.Size.Y / 2, 0);
    }
}
