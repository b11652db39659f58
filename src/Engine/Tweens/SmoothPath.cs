/*
 * Cuts a curve through the corners into short straight pieces and walks them by length. The
 * constructor fills _points and, beside it, _lengths, the way covered up to each point. Find turns
 * a share of the whole length into a piece and a place on it, from which At and Ahead take
 * position and direction.
 */
namespace Engine;

/// <summary>A smooth way through all the given points, walked at an even pace.</summary>
internal sealed class SmoothPath
{
    private const int StepsALeg = 10;

    private readonly Vector3[] _points;
    private readonly float[] _lengths;

    public SmoothPath(Vector3[] corners)
    {
        int legs = corners.Length - 1;
        _points = new Vector3[legs * StepsALeg + 1];
        for (int i = 0; i < _points.Length; i++)
        {
            // The last point ends the last leg instead of opening a new one: with 3 corners, i =
            // 20 gives leg 1 and t = 1.
            int leg = Math.Min(i / StepsALeg, Math.Max(legs - 1, 0));
            _points[i] = Between(Corner(leg - 1), Corner(leg), Corner(leg + 1), Corner(leg + 2), (float)i / StepsALeg - leg);
        }
        _lengths = new float[_points.Length];
        for (int i = 1; i < _points.Length; i++)
            _lengths[i] = _lengths[i - 1] + Vector3.Distance(_points[i - 1], _points[i]);

        Vector3 Corner(int index) => corners[Math.Clamp(index, 0, legs)];
    }

    /// <summary>0 is the first point, 1 the last.</summary>
    public Vector3 At(float t)
    {
        var (from, share) = Find(t);
        return Vector3.Lerp(_points[from], _points[Math.Min(from + 1, _points.Length - 1)], share);
    }

    public Vector3 Ahead(float t)
    {
        var (from, _) = Find(t);
        from = Math.Clamp(from, 0, Math.Max(_points.Length - 2, 0));
        return Calc.Normal(_points[Math.Min(from + 1, _points.Length - 1)] - _points[from]);
    }

    private (int From, float Share) Find(float t)
    {
        float way = Math.Clamp(t, 0, 1) * _lengths[^1];
        int next = 1;
        while (next < _lengths.Length - 1 && _lengths[next] < way)
            next++;
        // A single corner makes a single point, with no piece to walk.
        if (next >= _lengths.Length)
            return (0, 0);
        float length = _lengths[next] - _lengths[next - 1];
        // Lengths 0, 1, 3 and t = 0.5 give way 1.5, so piece 1 and share 0.25. Equal neighbours
        // have length zero and mustn't divide.
        return (next - 1, length > 0 ? (way - _lengths[next - 1]) / length : 1);
    }

    // The curve from b to c, with the directions that a and d give it.
    private static Vector3 Between(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
}
