namespace Utils.Geometry;

/// <summary>A smooth way through points, walked by the length of the straight lines between them.</summary>
public class Spline
{
    public Vector3[] points = [];
    public float tension = 0.25f;
    private float[] _pointLength = [];

    public float polyLineLength => _pointLength.Length == 0 ? 0 : _pointLength[^1];

    public void SetPoints(SceneObject[] transforms)
    {
        Resize(transforms.Length);
        for (int i = 0; i < points.Length; i++)
            points[i] = transforms[i].Position;
        Measure();
    }

    public void SetPoints(Vector3[] positions)
    {
        Resize(positions.Length);
        positions.CopyTo(points, 0);
        Measure();
    }

    public Vector3 GetPosition(float length)
    {
        if (points.Length == 0)
            return Vector3.Zero;
        if (length <= 0)
            return points[0];
        if (length >= polyLineLength)
            return points[^1];
        int next = 1;
        while (_pointLength[next] < length)
            next++;
        float u = (length - _pointLength[next - 1]) / (_pointLength[next] - _pointLength[next - 1]);
        return Curve.Spline(points[Math.Max(next - 2, 0)], points[next - 1], points[next], points[Math.Min(next + 1, points.Length - 1)], u, tension);
    }

    private void Resize(int count)
    {
        // Hints refresh their way every frame: no new arrays for that.
        if (points.Length == count)
            return;
        points = new Vector3[count];
        _pointLength = new float[count];
    }

    private void Measure()
    {
        for (int i = 1; i < points.Length; i++)
            _pointLength[i] = _pointLength[i - 1] + Vector3.Distance(points[i], points[i - 1]);
    }
}
