namespace QuarnGeometry.Core;

public static class QuarnPolyExtension
{
    /// <summary>Beyond the ends a loop begins again, and an open line stays at its last point.</summary>
    public static Vector3 GetPoint(this IQuarnPoly poly, int index) => poly[WrapIndex(index, poly.count, poly.loop)];

    public static int GetProjectionEdgeIndex(this IQuarnPoly poly, Vector3 v) => poly.GetProjectionEdgeIndex(v, out _, out _);

    /// <summary>The edge nearest to `v`; the count of points when `v` lies beyond the end.</summary>
    public static int GetProjectionEdgeIndex(this IQuarnPoly poly, Vector3 v, out float projectionU, out Vector3 projection)
    {
        (projectionU, projection) = (0, Vector3.Zero);
        int edges = poly.loop ? poly.count : poly.count - 1;
        int result = poly.count;
        float best = float.MaxValue;
        for (int i = 0; i < edges; i++)
        {
            var edge = new QuarnEdge(poly.GetPoint(i), poly.GetPoint(i + 1));
            float u = QuarnEdge.Projection(edge.p1, edge.p2, v);
            var near = edge.Lerp(u);
            float distance = Vector3.Distance(near, v);
            if (distance >= best || float.IsNaN(distance))
                continue;
            (best, projection, projectionU) = (distance, near, Math.Clamp(u, 0, 1));
            result = !poly.loop && i == edges - 1 && u > 1 ? poly.count : i;
        }
        return result;
    }

    internal static int WrapIndex(int index, int count, bool loop)
    {
        if (index < 0)
            return loop ? count - 1 : 0;
        return index < count ? index : loop ? index % count : count - 1;
    }
}
