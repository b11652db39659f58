using QuarnGeometry.Core;

namespace QuarnGeometry;

/// <summary>A smooth line in a scene: `QuarnSpline: { points: [[-9, 2], [0, 4], [9, 2]] }`. Who needs it copies it and asks the copy.</summary>
public class QuarnSpline : Component
{
    /// <summary>In the object's own space.</summary>
    [FromScene]
    public List<QuarnSplinePoint> points =
    [
        new(-Vector3.UnitX) { type = QuarnSplinePointType.None },
        new(Vector3.UnitX) { type = QuarnSplinePointType.None },
    ];

    /// <summary>The points as drawing programs write them: a point, the handle that leads away from it, the handle that leads to the next point, that point, and so on.</summary>
    [FromScene]
    public Vector2[] curve
    {
        get;
        set
        {
            field = value;
            points = new List<QuarnSplinePoint>(value.Length / 3 + 1);
            for (int i = 0; i < value.Length; i += 3)
                points.Add(new QuarnSplinePoint(new Vector3(value[i], 0))
                {
                    type = QuarnSplinePointType.FreeBezier,
                    nextDirection = new Vector3(value[Math.Min(i + 1, value.Length - 1)] - value[i], 0),
                    prevDirection = new Vector3(value[Math.Max(i - 1, 0)] - value[i], 0),
                });
        }
    } = [];

    /// <summary>From the last point back to the first.</summary>
    [FromScene] public bool loop;

    /// <summary>Edges that a segment is drawn with.</summary>
    [FromScene] public int detail = 32;

    /// <summary>It is a bank, and on this side of it is the water.</summary>
    [FromScene] public bool useWidthLeft, useWidthRight;

    /// <summary>For those who gather the curves of several splines.</summary>
    [FromScene] public bool reverse;

    /// <summary>How far the borders of its mesh stand off.</summary>
    [FromScene] public float widthScale = 1;

    public void CopyTo(QuarnSplineGeometry target)
    {
        (target.loop, target.detail) = (loop, detail);
        target.points.Clear();
        target.points.AddRange(points);
    }

    public void CopyToWorld(QuarnSplineGeometry target)
    {
        CopyTo(target);
        for (int i = 0; i < points.Count; i++)
            target.points[i] = points[i].Transform(Object);
    }

    public void CopyFrom(QuarnSplineGeometry source)
    {
        loop = source.loop;
        points.Clear();
        points.AddRange(source.points);
    }
}
