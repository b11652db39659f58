using Utils.Geometry;

namespace QuarnGeometry.Core;

/// <summary>One segment of a spline, from 0 at its start to 1 at its end.</summary>
public readonly struct BezierCurve
{
    private readonly Vector2 _uv1, _uv2;
    private readonly Vector3 _point1, _point2, _point3, _point4;
    private readonly Bounds _bounds;
    private readonly int _detail;

    public BezierCurve(Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4, int detail) : this(p1, p2, p3, p4, default, default, detail) { }

    public BezierCurve(Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4, Vector2 uv1, Vector2 uv2, int detail)
    {
        (_point1, _point2, _point3, _point4) = (p1, p2, p3, p4);
        (_uv1, _uv2, _detail) = (uv1, uv2, detail);
        _bounds = new Bounds(p1, Vector3.Zero).With(p2).With(p3).With(p4);
    }

    public Vector3 pointBase1 => _point1;

    public Vector3 pointBase2 => _point4;

    /// <summary>Where it heads at its start.</summary>
    public Vector3 handle1 => _point2;

    /// <summary>Where it comes from at its end.</summary>
    public Vector3 handle2 => _point3;

    /// <summary>Around the handles, too.</summary>
    public Bounds bounds => _bounds;

    public int originDetail => _detail;

    private bool StartsFlat => Calc.Same(_point1, _point2);

    private bool EndsFlat => Calc.Same(_point3, _point4);

    private bool IsStraight => StartsFlat && EndsFlat;

    public Vector3 Position(float u) =>
        IsStraight ? Vector3.Lerp(_point1, _point4, Math.Clamp(u, 0, 1)) : Curve.Cubic(_point1, _point2, _point3, _point4, u);

    /// <summary>Where it heads; its length means nothing.</summary>
    public Vector3 Tangent(float u) => (StartsFlat, EndsFlat) switch
    {
        (true, true) => _point4 - _point1,
        (true, false) => Curve.ConicTangent(_point1, _point3, _point4, u),
        (false, true) => Curve.ConicTangent(_point1, _point2, _point4, u),
        _ => Curve.CubicTangent(_point1, _point2, _point3, _point4, u),
    };

    /// <summary>To its side.</summary>
    public Vector3 Normal(float u, Vector3 upVector) => Calc.Normal(Vector3.Cross(Tangent(u), upVector));

    public Vector2 TextureCoord(float u) => Vector2.Lerp(_uv1, _uv2, Math.Clamp(u, 0, 1));

    public QuarnSplinePointInfo GetPoint(float u) => new(Position(u), Tangent(u));

    public Vector3 P0() => -_point1 + 3 * _point2 - 3 * _point3 + _point4;

    public Vector3 P1() => 3 * _point1 - 6 * _point2 + 3 * _point3;

    public Vector3 P2() => 3 * _point2 - 3 * _point1;

    public Vector3 P3() => _point1;

    public CubicPoly PolyX() => Poly(0);

    public CubicPoly PolyY() => Poly(1);

    public CubicPoly PolyZ() => Poly(2);

    public void GetPoints(List<Vector3> points, int detail)
    {
        for (int k = 0; k <= detail; k++)
            points.Add(Position((float)k / detail));
    }

    public void GetPoints(List<QuarnSplinePointInfo> points, int detail)
    {
        for (int k = 0; k <= detail; k++)
            points.Add(GetPoint((float)k / detail));
    }

    public void GetPoints(List<Vector3> points, float startU, float finishU, int detail)
    {
        int count = Math.Max(1, (int)((finishU - startU) * detail));
        for (int k = 0; k <= count; k++)
            points.Add(Position(Calc.Mix(startU, finishU, (float)k / count)));
    }

    /// <summary>Beside the curve, by an offset that changes along it.</summary>
    public void GetPoints(List<Vector3> points, Vector3 upVector, float offset0, float offset1, int detail)
    {
        for (int k = 0; k <= detail; k++)
        {
            float u = (float)k / detail;
            points.Add(Position(u) + Normal(u, upVector) * Calc.Mix(offset0, offset1, u));
        }
    }

    public void GetEdges(List<QuarnEdge> edges, int detail)
    {
        for (int k = 0; k < detail; k++)
            edges.Add(new QuarnEdge(Position((float)k / detail), Position((k + 1f) / detail)));
    }

    /// <summary>Of a point beside the curve: x sideways, y up, z along it.</summary>
    public Vector3 TransformPoint(Vector3 p, float u, Vector3 upVector) => Position(u) + TransformNormal(p, u, upVector);

    public Vector3 TransformNormal(Vector3 p, float u, Vector3 upVector)
    {
        var up = Calc.Normal(upVector);
        return Normal(u, up) * p.X + up * p.Y + Calc.Normal(Tangent(u)) * p.Z;
    }

    public BezierCurve Reverse() => new(_point4, _point3, _point2, _point1, _uv2, _uv1, _detail);

    /// <summary>From the object's space into the world.</summary>
    public BezierCurve Transform(SceneObject splineTransform) => Transform(splineTransform.ToWorld);

    /// <summary>From the world into the object's space.</summary>
    public BezierCurve InverseTransform(SceneObject splineTransform) => Transform(splineTransform.ToLocal);

    /// <summary>Where it is nearest to `pos`.</summary>
    public float Projection(Vector3 pos, float threshold) => Projection(pos, 0, 1, threshold);

    public float Projection(Vector3 pos, float minU, float maxU, float threshold) =>
        IsStraight ? Math.Clamp(QuarnEdge.Projection(_point1, _point4, pos), 0, 1) : ClosestSearchLoop(pos, minU, maxU, threshold);

    /// <summary>Halves the stretch until it is shorter than the threshold. Of a strongly bent curve it may find a near point that is not the nearest.</summary>
    public float ClosestSearchLoop(Vector3 pos, float beginT, float endT, float threshold)
    {
        while (endT - beginT >= threshold)
        {
            float middle = (beginT + endT) / 2;
            float before = Vector3.DistanceSquared(Position((beginT + middle) / 2), pos);
            float after = Vector3.DistanceSquared(Position((middle + endT) / 2), pos);
            if (after > before)
                endT = middle;
            else
                beginT = middle;
        }
        return QuarnEdge.Projection(Position(beginT), Position(endT), pos) < 0.5f ? beginT : endT;
    }

    /// <summary>Where x has the value. Results may lie beyond the curve's ends.</summary>
    public void CrossX(float x, List<float> result, float eps) => Cross(0, x, result, eps);

    public void CrossY(float y, List<float> result, float eps) => Cross(1, y, result, eps);

    public void CrossZ(float z, List<float> result, float eps) => Cross(2, z, result, eps);

    public static void AddCross(CubicPoly poly, float plane, List<float> result, float eps)
    {
        var roots = (poly with { d = poly.d - plane }).Roots();
        int first = result.Count;
        Add(roots.t0);
        if (roots.im >= eps)
            return;
        Add(roots.t1);
        Add(roots.t2);

        void Add(float root)
        {
            bool isNew = float.IsFinite(root);
            for (int i = first; i < result.Count; i++)
                isNew &= Math.Abs(result[i] - root) >= eps;
            if (isNew)
                result.Add(root);
        }
    }

    private CubicPoly Poly(int axis) => new(P0()[axis], P1()[axis], P2()[axis], P3()[axis]);

    private void Cross(int axis, float plane, List<float> result, float eps)
    {
        result.Clear();
        if (plane < _bounds.Min[axis] || plane > _bounds.Max[axis])
            return;
        if (!IsStraight)
            AddCross(Poly(axis), plane, result, eps);
        else if (_point1[axis] != _point4[axis])
            result.Add((plane - _point1[axis]) / (_point4[axis] - _point1[axis]));
    }

    private BezierCurve Transform(in Matrix4x4 by) => new(Vector3.Transform(_point1, by), Vector3.Transform(_point2, by),
        Vector3.Transform(_point3, by), Vector3.Transform(_point4, by), _uv1, _uv2, _detail);
}
