namespace QuarnGeometry.Core;

/// <summary>Places on a line of many points by their distance from its start.</summary>
public class PolyLength<T>
{
    private readonly List<T> _vertices;
    private readonly float[] _verticesLength;
    private readonly Func<T, T, float> _distanceFunc;
    private readonly Func<T, T, float, T> _lerpFunc;
    private readonly int _count;

    /// <summary>The line goes on from its last point to the first.</summary>
    public bool loop;

    public PolyLength(IEnumerable<T> vertices, Func<T, T, float> distanceFunc, Func<T, T, float, T> lerpFunc)
    {
        (_distanceFunc, _lerpFunc) = (distanceFunc, lerpFunc);
        _vertices = [.. vertices];
        _count = _vertices.Count;
        if (_count > 0)
            _vertices.Add(_vertices[0]);
        _verticesLength = new float[_vertices.Count];
        for (int i = 1; i < _vertices.Count; i++)
            _verticesLength[i] = _verticesLength[i - 1] + distanceFunc(_vertices[i], _vertices[i - 1]);
    }

    public float length => _count == 0 ? 0 : _verticesLength[loop ? _count : _count - 1];

    /// <summary>At the vertex nearest to the point.</summary>
    public float GetLengthAt(T point)
    {
        float best = float.MaxValue, result = 0;
        for (int i = 0; i < _vertices.Count; i++)
        {
            float distance = _distanceFunc(_vertices[i], point);
            if (distance < best)
                (best, result) = (distance, _verticesLength[i]);
        }
        return result;
    }

    public float GetLengthAt(int i) => _verticesLength[i];

    /// <summary>Beyond the ends a loop goes round, and an open line stays at its end.</summary>
    public T? GetPoint(float len)
    {
        if (_count == 0)
            return default;
        if (loop && length > 0)
            len = (len % length + length) % length;
        return LengthLookup(len, 0, loop ? _count : _count - 1);
    }

    public T LengthLookup(float len, int min, int max)
    {
        var place = LengthLookupResult.Find(_verticesLength, len, min, max);
        return _lerpFunc(_vertices[place.Min], _vertices[place.Max], Math.Clamp(place.U, 0, 1));
    }
}
