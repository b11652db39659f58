using Quarn.Core;

namespace QuarnGeometry.Core;

/// <summary>
/// A smooth line through points. An amount runs from 0 at its start to 1 at its end, equally far on each segment:
/// for an even pace measure the drawn vertices with <see cref="PolyLength{T}"/>.
/// </summary>
public class QuarnSplineGeometry : IQuarnPoly
{
    private const float projectionThreshold = 0.0001f;

    // Strokes ask every frame: one list for all.
    private readonly List<(int Index, float From, float To)> _stretches = [];

    public readonly List<QuarnSplinePoint> points = [];
    public bool loop;

    /// <summary>How far smooth points swing out.</summary>
    public float tension = 0.25f;

    /// <summary>Edges that a segment is drawn with.</summary>
    public int detail = 32;

    private int SegmentCount => loop ? points.Count : points.Count - 1;

    Vector3 IQuarnPoly.this[int i] => points[i].position;

    bool IQuarnPoly.loop => loop;

    int IQuarnPoly.count => points.Count;

    /// <summary>Beyond the ends a loop begins again, and an open line stays at its last point.</summary>
    public QuarnSplinePoint GetPoint(int index) => points[QuarnPolyExtension.WrapIndex(index, points.Count, loop)];

    /// <summary>Where the curve leaves the point for the next.</summary>
    public Vector3 GetFrontDirection(int index) => Direction(index, 1);

    /// <summary>Where the curve comes from, seen from the point.</summary>
    public Vector3 GetBackDirection(int index) => Direction(index, -1);

    /// <summary>Where it heads at the point, for what stands to its side.</summary>
    public virtual Vector3 GetFrontTangent(int index) => Direction(index, 1);

    public virtual Vector3 GetBackTangent(int index) => Direction(index, -1);

    /// <summary>To the side of a point.</summary>
    public Vector3 GetNormal(int index, Vector3 upVector) => Calc.Normal(
        Calc.Normal(Vector3.Cross(GetFrontTangent(index), upVector)) + Calc.Normal(Vector3.Cross(upVector, GetBackTangent(index))));

    public BezierCurve GetBezierCurveInfo(int i) => Segment(i, GetPoint(i).position, GetPoint(i + 1).position, 1);

    /// <summary>Beside a segment, as far as the points are wide.</summary>
    public BezierCurve GetBezierCurveOffsetInfo(int i, Vector3 upVector, float offset)
    {
        var (a, b) = (GetPoint(i), GetPoint(i + 1));
        var (widthA, widthB) = offset > 0 ? (a.widthLeft, b.widthLeft) : (a.widthRight, b.widthRight);
        var start = a.position + GetNormal(i, upVector) * widthA * offset;
        var end = b.position + GetNormal(i + 1, upVector) * widthB * offset;
        // The outer side of a bend is longer than the inner one.
        float chord = Vector3.Distance(a.position, b.position);
        return Segment(i, start, end, chord > 0 ? Vector3.Distance(start, end) / chord : 1);
    }

    public void GetCurves(List<BezierCurve> curves)
    {
        curves.Clear();
        for (int i = 0; i < SegmentCount; i++)
            curves.Add(GetBezierCurveInfo(i));
    }

    public SplineLocation GetLocation(float u)
    {
        float place = SegmentCount * u;
        int index = Math.Min((int)place, SegmentCount - 1);
        return new SplineLocation(index, place - index);
    }

    public float GetLocationU(SplineLocation location) => (location.index + location.u) / SegmentCount;

    public QuarnSplinePointInfo GetPointInfo(float u)
    {
        var location = GetLocation(u);
        return GetBezierCurveInfo(location.index).GetPoint(location.u);
    }

    /// <summary>The point where two segments meet comes twice.</summary>
    public void GetDrawVertices(List<QuarnSplinePointInfo> vertices, int detail)
    {
        vertices.Clear();
        for (int i = 0; i < SegmentCount; i++)
            GetBezierCurveInfo(i).GetPoints(vertices, detail);
    }

    public void GetDrawVertices(List<Vector3> vertices, int detail)
    {
        vertices.Clear();
        for (int i = 0; i < SegmentCount; i++)
            GetBezierCurveInfo(i).GetPoints(vertices, detail);
    }

    /// <summary>For places by their distance along the line.</summary>
    public PolyLength<QuarnSplinePointInfo> Measure()
    {
        var vertices = new List<QuarnSplinePointInfo>();
        GetDrawVertices(vertices, detail);
        return new PolyLength<QuarnSplinePointInfo>(vertices, QuarnSplinePointInfo.Distance, QuarnSplinePointInfo.Lerp);
    }

    /// <summary>Of the amounts in the range only.</summary>
    public void GetDrawVertices(List<Vector3> vertices, RangeFloat range, int detail)
    {
        vertices.Clear();
        foreach (var (index, from, to) in Stretches(range))
            GetBezierCurveInfo(index).GetPoints(vertices, from, to, detail);
    }

    /// <summary>Beside the curve, everywhere equally far.</summary>
    public void GetDrawStableOffsetVertices(List<Vector3> vertices, Vector3 upVector, float offset, int detail)
    {
        vertices.Clear();
        for (int i = 0; i < SegmentCount; i++)
            GetBezierCurveInfo(i).GetPoints(vertices, upVector, offset, offset, detail);
    }

    /// <summary>Beside the curve, as far as its points are wide.</summary>
    public void GetDrawOffsetVertices(List<Vector3> vertices, Vector3 upVector, float offset, int detail)
    {
        vertices.Clear();
        for (int i = 0; i < SegmentCount; i++)
            GetBezierCurveOffsetInfo(i, upVector, offset).GetPoints(vertices, detail);
    }

    public void GetDrawOffsetVertices(List<Vector3> vertices, Vector3 upVector, RangeFloat range, float offset, int detail)
    {
        vertices.Clear();
        foreach (var (index, from, to) in Stretches(range))
            GetBezierCurveOffsetInfo(index, upVector, offset).GetPoints(vertices, from, to, detail);
    }

    /// <summary>A quick one through the lines between the points: on the curve, but not its nearest point.</summary>
    public Vector3 Projection(Vector3 v)
    {
        int edge = this.GetProjectionEdgeIndex(v, out float u, out _);
        return GetBezierCurveInfo(edge).Position(u);
    }

    /// <summary>The nearest point.</summary>
    public bool Projection(Vector3 position, out BezierCurvesProjection projection)
    {
        projection = default;
        bool isFound = false;
        for (int i = 0; i < SegmentCount; i++)
            isFound |= TakeNearer(ref projection, isFound, position, i, 0, 1);
        return isFound;
    }

    /// <summary>The nearest point among the amounts in the range.</summary>
    public bool Projection(Vector3 position, RangeFloat range, out BezierCurvesProjection projection)
    {
        projection = default;
        bool isFound = false;
        if (GetLocation(range.max).index < GetLocation(range.min).index)
            return false;
        foreach (var (index, from, to) in Stretches(range))
            isFound |= TakeNearer(ref projection, isFound, position, index, from, to);
        return isFound;
    }

    /// <summary>After the edge that is nearest to `position`.</summary>
    public void InsertPoint(Vector3 position, QuarnSplinePoint point) =>
        points.Insert(Math.Min(this.GetProjectionEdgeIndex(position) + 1, points.Count), point);

    public void GetSplinePoints(List<Vector3> positions)
    {
        positions.Clear();
        foreach (var point in points)
            positions.Add(point.position);
    }

    protected virtual Vector3 Direction(int index, int side)
    {
        var point = GetPoint(index);
        var ahead = GetPoint(index + side).position;
        return point.type switch
        {
            QuarnSplinePointType.None or QuarnSplinePointType.Line => Calc.Normal(ahead - point.position),
            QuarnSplinePointType.Spline => tension * (ahead - GetPoint(index - side).position),
            QuarnSplinePointType.SymmetryBezier => side * point.nextDirection,
            QuarnSplinePointType.FreeBezier => side > 0 ? point.nextDirection : point.prevDirection,
            _ => Vector3.Zero,
        };
    }

    private BezierCurve Segment(int i, Vector3 start, Vector3 end, float scale) =>
        new(start, start + scale * GetFrontDirection(i), end + scale * GetBackDirection(i + 1), end, GetPoint(i).uv, GetPoint(i + 1).uv, detail);

    private List<(int Index, float From, float To)> Stretches(RangeFloat range)
    {
        var (first, last) = (GetLocation(range.min), GetLocation(range.max));
        _stretches.Clear();
        if (first.index != last.index)
        {
            _stretches.Add((first.index, first.u, 1));
            for (int i = first.index + 1; i < last.index; i++)
                _stretches.Add((i, 0, 1));
            first = new SplineLocation(last.index, 0);
        }
        _stretches.Add((last.index, first.u, last.u));
        return _stretches;
    }

    private bool TakeNearer(ref BezierCurvesProjection best, bool hasBest, Vector3 position, int index, float from, float to)
    {
        var curve = GetBezierCurveInfo(index);
        float u = curve.Projection(position, from, to, projectionThreshold);
        var point = curve.Position(u);
        float distance = Vector3.Distance(point, position);
        // Asked this way round, an edge without length, whose distance is no number, is passed over.
        if (!(distance < (hasBest ? best.distance : float.PositiveInfinity)))
            return false;
        best = new BezierCurvesProjection { index = index, curve = curve, projection = point, u = u, distance = distance };
        return true;
    }
}
