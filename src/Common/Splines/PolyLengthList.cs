namespace QuarnGeometry.Core;

/// <summary>A line that grows at its head and is cut at its tail, like the body of a worm.</summary>
public class PolyLengthList<T>(Func<T, T, float> distanceFunc, Func<T, T, float, T> lerpFunc)
{
    private readonly List<T> _vertices = [];
    private readonly List<float> _verticesLength = [];
    private readonly List<float> _edgesLength = [];

    /// <summary>A head nearer than this to the present one is not worth a vertex.</summary>
    public float Eps { get; set; } = 0.01f;

    /// <summary>The head first.</summary>
    public IReadOnlyList<T> Vertices => _vertices;

    /// <summary>From the head to each vertex.</summary>
    public IReadOnlyList<float> VerticesLength => _verticesLength;

    public IReadOnlyList<float> EdgesLength => _edgesLength;

    public float Length => _verticesLength.Count == 0 ? 0 : _verticesLength[^1];

    public void Add(T vertex)
    {
        if (_vertices.Count > 0)
            _edgesLength.Add(distanceFunc(vertex, _vertices[^1]));
        _verticesLength.Add(_vertices.Count == 0 ? 0 : _verticesLength[^1] + _edgesLength[^1]);
        _vertices.Add(vertex);
    }

    public void InsertFirst(T vertex)
    {
        if (_vertices.Count == 0)
        {
            Add(vertex);
            return;
        }
        float distance = distanceFunc(vertex, _vertices[0]);
        if (distance < Eps)
            return;
        _vertices.Insert(0, vertex);
        _edgesLength.Insert(0, distance);
        _verticesLength.Insert(0, 0);
        RebuildLength();
    }

    public void RebuildLength()
    {
        for (int i = 1; i < _verticesLength.Count; i++)
            _verticesLength[i] = _verticesLength[i - 1] + _edgesLength[i - 1];
    }

    public void RemoveLast()
    {
        _vertices.RemoveAt(_vertices.Count - 1);
        _verticesLength.RemoveAt(_verticesLength.Count - 1);
        if (_edgesLength.Count > 0)
            _edgesLength.RemoveAt(_edgesLength.Count - 1);
    }

    /// <summary>Cuts the tail behind the first vertex that lies farther than the length.</summary>
    public void LimitLength(float length)
    {
        var place = GetLookupResult(length);
        while (place.Min != place.Max && place.Max + 1 < _vertices.Count)
            RemoveLast();
    }

    public float GetLengthAt(int i) => _verticesLength[i];

    public T? GetPoint(float len) => _vertices.Count == 0 ? default : LengthLookup(len, 0, _vertices.Count - 1);

    public T GetPoint(int index) => _vertices[index];

    public LengthLookupResult GetLookupResult(float len) => _vertices.Count == 0 ? default : LengthIndexLookup(len, 0, _vertices.Count - 1);

    public LengthLookupResult LengthIndexLookup(float len, int min, int max) => LengthLookupResult.Find(_verticesLength, len, min, max);

    public T LengthLookup(float len, int min, int max)
    {
        var place = LengthIndexLookup(len, min, max);
        return lerpFunc(_vertices[place.Min], _vertices[place.Max], Math.Clamp(place.U, 0, 1));
    }
}
