namespace Utils.Motions.Core.DragDrop;

/// <summary>All colliders of a thing or of a room's walls. Which of them are solid is settled once.</summary>
public class EntryColliders
{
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
