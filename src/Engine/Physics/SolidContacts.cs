using Jitter2.Collision;

namespace Engine;

/// <summary>Tells bodies and colliders what began and ceased to touch them.</summary>
internal static class SolidContacts
{
    private static readonly List<IDynamicTreeProxy> s_near = [];
    private static readonly List<(Pair Pair, bool IsOver)> s_news = [];
    private static readonly HashSet<Pair> s_now = [], s_touching = [];

    /// <summary>Once a physics step.</summary>
    public static void Look()
    {
        s_now.Clear();
        foreach (var collider in Solids.Colliders)
        {
            if (!collider.IsHeard || collider.Solid is not { } solid || solid.Body is { Collides: false })
                continue;
            FindInside(collider, solid);
            if (!collider.Trigger)
                FindPushed(collider, solid);
        }
        foreach (var pair in s_touching)
            if (!s_now.Contains(pair))
                s_news.Add((pair, true));
        foreach (var pair in s_now)
            if (!s_touching.Contains(pair))
                s_news.Add((pair, false));
        // First all is noted, since calls may switch things off and on.
        foreach (var (pair, isOver) in s_news)
            if (isOver)
                s_touching.Remove(pair);
            else
                s_touching.Add(pair);
        foreach (var (pair, isOver) in s_news)
        {
            Tell(pair.One, pair.Other, isOver);
            Tell(pair.Other, pair.One, isOver);
        }
        s_news.Clear();
    }

    /// <summary>Ends its contacts without a call.</summary>
    public static void Forget(Collider collider)
    {
        if (s_touching.Count > 0)
            s_touching.RemoveWhere(pair => ReferenceEquals(pair.One, collider) || ReferenceEquals(pair.Other, collider));
    }

    public static void Reset()
    {
        s_now.Clear();
        s_news.Clear();
        s_touching.Clear();
    }

    private static void FindPushed(Collider mine, Solid solid)
    {
        foreach (var arbiter in solid.Rigid.Contacts)
        {
            ref var data = ref arbiter.Handle.Data;
            if (data.UsageMask == 0)
                continue;
            bool isFirst = ReferenceEquals(arbiter.Body1, solid.Rigid);
            var (myId, otherId) = isFirst ? (data.Key.Key1, data.Key.Key2) : (data.Key.Key2, data.Key.Key1);
            if (!Has(mine, myId) && !Has(mine, otherId))
                continue;
            foreach (var other in ((Solid)(isFirst ? arbiter.Body2 : arbiter.Body1).Tag!).Colliders)
                if (Has(other, otherId) || Has(other, myId))
                    Note(mine, other);
        }
    }

    private static void FindInside(Collider mine, Solid solid)
    {
        foreach (var form in mine.Forms)
        {
            Solids.World.DynamicTree.Query(s_near, form.WorldBoundingBox);
            foreach (var proxy in s_near)
            {
                // Between two things that never move, nothing happens.
                if (proxy is not Form { Collider: var other } near || !mine.Trigger && !other.Trigger || other.Solid is not { } otherSolid || otherSolid == solid
                    || solid.Body is null && otherSolid.Body is null || otherSolid.Body is { Collides: false } || mine.Ignores(other))
                    continue;
                if (NarrowPhase.Overlap(form, near, solid.Rigid.Orientation, otherSolid.Rigid.Orientation, solid.Rigid.Position, otherSolid.Rigid.Position))
                    Note(mine, other);
            }
            // It would keep a closed scene.
            s_near.Clear();
        }
    }

    private static void Note(Collider mine, Collider other) => s_now.Add(mine.Serial < other.Serial ? new Pair(mine, other) : new Pair(other, mine));

    private static bool Has(Collider collider, ulong shape)
    {
        foreach (var form in collider.Forms)
            if (form.ShapeId == shape)
                return true;
        return false;
    }

    private static void Tell(Collider mine, Collider other, bool isOver)
    {
        // A call before may have switched one of them off.
        if (!mine.IsLive || !other.IsLive)
            return;
        var contact = new Contact(mine, other, !mine.Trigger && !other.Trigger);
        Contacts.Tell(mine.Object, contact, isOver);
        if (mine.Solid?.Body is { } body && body.Object != mine.Object)
            Contacts.Tell(body.Object, contact, isOver);
    }

    private readonly record struct Pair(Collider One, Collider Other);
}
