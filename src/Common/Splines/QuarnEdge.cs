namespace QuarnGeometry.Core;

/// <summary>A straight line between two points.</summary>
public readonly record struct QuarnEdge(Vector3 p1, Vector3 p2)
{
    public float Length() => Vector3.Distance(p1, p2);

    public Vector3 Lerp(float u) => Vector3.Lerp(p1, p2, Math.Clamp(u, 0, 1));

    /// <summary>Where the line is nearest to `v`: 0 at e1, 1 at e2, and beyond.</summary>
    public static float Projection(Vector3 e1, Vector3 e2, Vector3 v) => Vector3.Dot(e2 - e1, v - e1) / (e2 - e1).LengthSquared();

    /// <summary>Seen from the front. The intersection is its share of the way from p1 to p2 and from p3 to p4; ends count.</summary>
    public static bool CrossUv(Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4, out Vector2 intersection)
    {
        intersection = default;
        var (d1, d2, way) = (p2 - p1, p4 - p3, p3 - p1);
        float area = Cross(d1, d2);
        if (Math.Abs(area) < 0.00001f)
            return false;
        float u = Cross(way, d2) / area, v = Cross(way, d1) / area;
        if (u < 0 || u > 1 || v < 0 || v > 1)
            return false;
        intersection = new Vector2(u, v);
        return true;

        static float Cross(Vector3 a, Vector3 b) => a.X * b.Y - a.Y * b.X;
    }

    /// <summary>Cuts all edges where they cross.</summary>
    public static void CreateEdgeCrosses(List<QuarnEdge> edges)
    {
        var whole = new List<QuarnEdge>();
        var pieces = new List<QuarnEdge>();
        var cuts = new List<float>();
        for (int i = 0; i < edges.Count; i++)
        {
            var edge = edges[i];
            cuts.Clear();
            for (int j = 0; j < edges.Count; j++)
                if (j != i && CrossUv(edge.p1, edge.p2, edges[j].p1, edges[j].p2, out var place))
                    cuts.Add(place.X);
            if (cuts.Count == 0)
            {
                whole.Add(edge);
                continue;
            }
            cuts.Sort();
            var from = edge.p1;
            foreach (float cut in cuts)
                pieces.Add(new QuarnEdge(from, from = edge.Lerp(cut)));
            pieces.Add(new QuarnEdge(from, edge.p2));
        }
        edges.Clear();
        edges.AddRange(whole);
        edges.AddRange(pieces);
    }

    /// <summary>Joins ends to edges that they almost touch.</summary>
    public static void CreateEdgeProjections(List<QuarnEdge> edges, float distance)
    {
        int count = edges.Count;
        for (int i = 0; i < count; i++)
            for (int j = 0; j < count; j++)
                if (i != j)
                {
                    Join(edges[i], edges[j].p1);
                    Join(edges[i], edges[j].p2);
                }

        void Join(QuarnEdge edge, Vector3 end)
        {
            var near = edge.Lerp(Projection(edge.p1, edge.p2, end));
            if (Vector3.Distance(near, end) < distance)
                edges.Add(new QuarnEdge(near, end));
        }
    }
}
