namespace Engine;

/// <summary>Cuts flat shapes with holes into triangles, corner by corner.</summary>
internal sealed class Triangles(IReadOnlyList<Vector2> points)
{
    private readonly List<int> _triangles = [];

    /// <param name="outer">Places in the points, against the clock.</param>
    /// <param name="holes">With the clock.</param>
    public List<int> Fill(IEnumerable<int> outer, List<int[]> holes)
    {
        _triangles.Clear();
        var ring = outer.ToList();
        // The rightmost first: nothing stands between it and the outer line.
        foreach (int[] hole in holes.OrderByDescending(hole => hole.Max(i => points[i].X)))
            Open(ring, hole, holes);
        while (ring.Count > 2)
            CutEar(ring);
        return _triangles;
    }

    // A cut from the outer line to the hole and back makes one line of both.
    private void Open(List<int> ring, int[] hole, List<int[]> holes)
    {
        int start = Enumerable.Range(0, hole.Length).MaxBy(i => points[hole[i]].X);
        var from = points[hole[start]];
        var nearest = Enumerable.Range(0, ring.Count).OrderBy(i => Vector2.DistanceSquared(points[ring[i]], from));
        int place = nearest.FirstOrDefault(i => IsFree(from, points[ring[i]], ring) && holes.TrueForAll(other => IsFree(from, points[ring[i]], other)));
        ring.InsertRange(place + 1, [.. hole[start..], .. hole[..(start + 1)], ring[place]]);
    }

    private bool IsFree(Vector2 from, Vector2 to, IReadOnlyList<int> line)
    {
        for (int i = 0; i < line.Count; i++)
        {
            Vector2 a = points[line[i]], b = points[line[(i + 1) % line.Count]];
            if (a != from && a != to && b != from && b != to && Side(from, to, a) * Side(from, to, b) <= 0 && Side(a, b, from) * Side(a, b, to) <= 0)
                return false;
        }
        return true;
    }

    private void CutEar(List<int> ring)
    {
        int ear = 0;
        while (ear < ring.Count && !IsEar(ring, ear))
            ear++;
        // What is left has no width any more.
        if (ear == ring.Count)
            ear = 0;
        _triangles.AddRange([At(ring, ear - 1), ring[ear], At(ring, ear + 1)]);
        ring.RemoveAt(ear);
    }

    private bool IsEar(List<int> ring, int i)
    {
        Vector2 a = points[At(ring, i - 1)], b = points[ring[i]], c = points[At(ring, i + 1)];
        if (Side(a, b, c) <= 0)
            return false;
        foreach (int other in ring)
        {
            var p = points[other];
            if (Side(a, b, p) >= 0 && Side(b, c, p) >= 0 && Side(c, a, p) >= 0 && p != a && p != b && p != c)
                return false;
        }
        return true;
    }

    private static int At(List<int> ring, int i) => ring[(i + ring.Count) % ring.Count];

    /// <summary>Positive: left of the way from a to b.</summary>
    public static float Side(Vector2 a, Vector2 b, Vector2 p) => (b.X - a.X) * (p.Y - a.Y) - (b.Y - a.Y) * (p.X - a.X);
}
