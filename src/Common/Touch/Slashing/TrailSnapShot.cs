namespace Utils.Motions.Slash;

/// <summary>One stroke, as it lies on the screen.</summary>
public class TrailSnapShot(Trail trail, int detail, Layer layersMask)
{
    private const float LongestRay = 10, ShortestCut = 0.1f;

    private static readonly Hit[] s_hits = new Hit[MotionRaycaster.maxRaycasts];

    private readonly List<Vector3> _vertices = new(64);

    private Vector2 _length;

    public Trail trail { get; } = trail;

    /// <returns>How far the last point lies from the first.</returns>
    public Vector2 Update()
    {
        _vertices.Clear();
        var points = trail.Points;
        for (int i = 0; i + 1 < points.Count; i++)
            for (int k = 0; k < Math.Max(detail, 1); k++)
                _vertices.Add(Vector3.Lerp(points[i], points[i + 1], (float)k / Math.Max(detail, 1)));
        if (points.Count == 0)
            return _length = Vector2.Zero;
        _vertices.Add(points[^1]);
        var way = Vector3.Abs(points[^1] - points[0]);
        return _length = new Vector2(way.X, way.Y);
    }

    public IntersectionResult Intersection(TrailIntersectionArgs args)
    {
        // A finger that rests cuts nothing, also while the view slides on a little.
        if (_length.Length() < ShortestCut)
            return IntersectionResult.empty;
        for (int k = 0; k + 1 < _vertices.Count; k++)
        {
            Vector3 a = _vertices[k], b = _vertices[k + 1];
            bool isHiddenA = IsHidden(a, args), isHiddenB = IsHidden(b, args);
            if (isHiddenA && isHiddenB)
                continue;
            // Of a half hidden piece only the visible half cuts.
            if (isHiddenA)
                a = (a + b) / 2;
            if (isHiddenB)
                b = (a + b) / 2;
            var nearest = new Segment3(args.camera.ToScreen(b), args.camera.ToScreen(a)).Proj2(new Vector2(args.screenViewCenter.X, args.screenViewCenter.Y));
            if (Vector3.Distance(nearest, args.screenViewCenter) < args.screenViewR)
                return new IntersectionResult(true, new Segment3(b, a), nearest - args.screenViewCenter, this);
        }
        return IntersectionResult.empty;
    }

    private bool IsHidden(Vector3 point, TrailIntersectionArgs args)
    {
        if (layersMask == Layer.None)
            return false;
        var eye = args.camera.Object.Position;
        return Physics.Cast(new Ray(eye, Calc.Normal(point - eye)), s_hits, (int)layersMask, LongestRay) > 0 && s_hits[0].Distance < args.distance - args.worldR;
    }
}
