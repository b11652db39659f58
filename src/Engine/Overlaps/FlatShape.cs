namespace Engine;

/// <summary>A closed outline, thickened by a radius. One point is a circle, two are a capsule, more are a polygon, which may be concave.</summary>
internal readonly record struct FlatShape(Vector2[] Points, float Radius)
{
    public bool Contains(Vector2 point)
    {
        if (Surrounds(point))
            return true;
        for (int i = 0; i < Points.Length; i++)
            if (Distance(point, Edge(i)) < Radius)
                return true;
        return false;
    }

    public bool Overlaps(in FlatShape other)
    {
        if (Surrounds(other.Points[0]) || other.Surrounds(Points[0]))
            return true;
        float reach = Radius + other.Radius;
        for (int i = 0; i < Points.Length; i++)
            for (int k = 0; k < other.Points.Length; k++)
                if (Distance(Edge(i), other.Edge(k)) <= reach)
                    return true;
        return false;
    }

    public (Vector2 Min, Vector2 Max) Bounds()
    {
        Vector2 min = Points[0], max = min;
        foreach (var point in Points)
        {
            min = Vector2.Min(min, point);
            max = Vector2.Max(max, point);
        }
        return (min - new Vector2(Radius), max + new Vector2(Radius));
    }

    private (Vector2 A, Vector2 B) Edge(int index) => (Points[index], Points[(index + 1) % Points.Length]);

    private bool Surrounds(Vector2 point)
    {
        bool isInside = false;
        for (int i = 0; i < Points.Length; i++)
        {
            var (a, b) = Edge(i);
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                isInside = !isInside;
        }
        return isInside;
    }

    private static float Distance(Vector2 point, (Vector2 A, Vector2 B) edge)
    {
        var along = edge.B - edge.A;
        float length = along.LengthSquared();
        float t = length == 0 ? 0 : Math.Clamp(Vector2.Dot(point - edge.A, along) / length, 0, 1);
        return Vector2.Distance(point, edge.A + along * t);
    }

    private static float Distance((Vector2 A, Vector2 B) one, (Vector2 A, Vector2 B) other) => Cross(one, other) ? 0
        : MathF.Min(MathF.Min(Distance(one.A, other), Distance(one.B, other)), MathF.Min(Distance(other.A, one), Distance(other.B, one)));

    private static bool Cross((Vector2 A, Vector2 B) one, (Vector2 A, Vector2 B) other) =>
        Side(one, other.A) * Side(one, other.B) < 0 && Side(other, one.A) * Side(other, one.B) < 0;

    private static float Side((Vector2 A, Vector2 B) edge, Vector2 point) =>
        (edge.B.X - edge.A.X) * (point.Y - edge.A.Y) - (edge.B.Y - edge.A.Y) * (point.X - edge.A.X);
}
