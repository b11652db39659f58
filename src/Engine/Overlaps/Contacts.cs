namespace Engine;

/// <summary>Tells objects which areas began and ceased to touch theirs. Places alone decide, so it doesn't matter what moved them.</summary>
internal static class Contacts
{
    private static readonly List<Area> s_areas = [];
    private static readonly HashSet<Area> s_heard = [];
    private static readonly List<(Area, Area)> s_news = [];
    private static HashSet<(Area, Area)> s_touching = [], s_before = [];
    private static int s_tree, s_versions;

    /// <summary>Once a physics step.</summary>
    public static void Look()
    {
        if (!HasChanged())
            return;
        (s_touching, s_before) = (s_before, s_touching);
        s_touching.Clear();
        Find();
        foreach (var pair in s_before)
            if (!s_touching.Contains(pair))
                s_news.Add(pair);
        int ended = s_news.Count;
        foreach (var pair in s_touching)
            if (!s_before.Contains(pair))
                s_news.Add(pair);
        for (int i = 0; i < s_news.Count; i++)
        {
            var (one, other) = s_news[i];
            Tell(one, other, i < ended);
            Tell(other, one, i < ended);
        }
        s_news.Clear();
    }

    /// <summary>Ends its contacts without a call.</summary>
    public static void Forget(Area area)
    {
        if (s_touching.Count > 0)
            s_touching.RemoveWhere(pair => ReferenceEquals(pair.Item1, area) || ReferenceEquals(pair.Item2, area));
    }

    public static void Reset()
    {
        s_areas.Clear();
        s_heard.Clear();
        s_news.Clear();
        s_touching.Clear();
        s_before.Clear();
        s_tree = s_versions = -1;
    }

    private static bool HasChanged()
    {
        int versions = 0;
        foreach (var area in Area.Live)
        {
            _ = area.Outline;
            versions += area.Version;
        }
        if (versions == s_versions && SceneObject.TreeVersion == s_tree)
            return false;
        (s_versions, s_tree) = (versions, SceneObject.TreeVersion);
        return true;
    }

    private static void Find()
    {
        s_areas.Clear();
        s_heard.Clear();
        foreach (var area in Area.Live)
            if (area.Object.Get<IContacts>() != null)
                s_heard.Add(area);
        // Most areas are there for fingers alone.
        if (s_heard.Count == 0)
            return;
        s_areas.AddRange(Area.Live);
        s_areas.Sort(static (a, b) => a.Box.Min.X.CompareTo(b.Box.Min.X));
        for (int i = 0; i < s_areas.Count; i++)
            for (int k = i + 1; k < s_areas.Count && s_areas[k].Box.Min.X <= s_areas[i].Box.Max.X; k++)
            {
                var (one, other) = s_areas[i].Serial < s_areas[k].Serial ? (s_areas[i], s_areas[k]) : (s_areas[k], s_areas[i]);
                if (one.Object != other.Object && one.Box.Min.Y <= other.Box.Max.Y && other.Box.Min.Y <= one.Box.Max.Y
                    && (s_heard.Contains(one) || s_heard.Contains(other)) && one.Overlaps(other))
                    s_touching.Add((one, other));
            }
    }

    private static void Tell(Area mine, Area other, bool isOver)
    {
        // A call before may have switched one of them off.
        if (!mine.IsLive || !other.IsLive)
            return;
        Tell(mine.Object, new Contact(mine, other, Solid: false), isOver);
    }

    /// <summary>All listeners on one object.</summary>
    public static void Tell(SceneObject it, in Contact contact, bool isOver)
    {
        foreach (var listener in it.GetAll<IContacts>())
        {
            if (listener is Component { IsLive: false })
                continue;
            try
            {
                if (isOver)
                    listener.OnContactEnded(contact);
                else
                    listener.OnContact(contact);
            }
            catch (Exception error)
            {
                Log.Error(error, contact.Mine);
            }
        }
    }
}
