namespace Utils.Meshes.Silhouette;

public sealed class SilhouetteConfig
{
    /// <summary>Points that lie closer are one.</summary>
    public float epsilon = 0.001f;

    /// <summary>How far the outline reaches.</summary>
    public float normalsDistance = 0.01f;

    /// <summary>It reaches away from the faces, whatever the mesh's own normals say.</summary>
    public bool calcNormals;

    /// <summary>Also where the mesh ends: flat ones have no other outline.</summary>
    public bool outEdges;

    /// <summary>Whether there may be an outline from one place to the other.</summary>
    public Func<Vector3, Vector3, bool>? filter;
}

/// <summary>
/// The outline of a mesh for whoever looks at it: bands along the edges between a face that is seen and one that is turned away.
/// They are solid at the edge and fade out.
/// </summary>
public sealed class SilhouetteEdges
{
    private const int NoneIndex = -1;

    // At the tip of a needle an outline of the same width would never end.
    private const float Sharpest = 0.5f;

    private readonly SilhouetteConfig _config;
    private readonly Vector3[] _vertices, _normals;

    /// <summary>How bright the outline still is where it ends.</summary>
    private readonly float[] _ends;
    private readonly int[] _triangles;
    private readonly List<SilhouetteEdge> _edges = [];
    private readonly MeshVertexBuffer _resultVertices;
    private readonly MeshIndexBuffer _resultIndices = new(768);

    public SilhouetteEdges(Mesh mesh, SilhouetteConfig config)
    {
        _config = config;
        _vertices = [.. mesh.Points];
        (_normals, _ends) = (new Vector3[_vertices.Length], new float[_vertices.Length]);
        _resultVertices = new MeshVertexBuffer(2 * _vertices.Length);
        int[] same = Merge(mesh);
        _triangles = [.. mesh.Triangles.Select(point => same[point])];
        MapEdges();
        CalcNormals();
    }

    /// <summary>For a mesh that has changed its form.</summary>
    /// <returns>False when it hasn't, or is quite another one.</returns>
    public bool UpdateVertices(Mesh mesh)
    {
        if (mesh.Points.Length != _vertices.Length || mesh.Points.AsSpan().SequenceEqual(_vertices))
            return false;
        mesh.Points.CopyTo(_vertices, 0);
        CalcNormals();
        return true;
    }

    /// <summary>Seen from afar, along a direction in the mesh's own space.</summary>
    public void UpdateDirection(Vector3 viewDir) => UpdateEdges(viewDir, isPoint: false);

    /// <summary>Seen from a place in the mesh's own space.</summary>
    public void UpdatePoint(Vector3 viewPos) => UpdateEdges(viewPos, isPoint: true);

    public void Bind(Mesh mesh) => _resultVertices.Bind(mesh, _resultIndices);

    private void UpdateEdges(Vector3 view, bool isPoint)
    {
        _resultIndices.Clear();
        foreach (var (a, b, opposite, other) in _edges)
        {
            Vector3 from = _vertices[a], to = _vertices[b];
            bool isSeen = other == NoneIndex ? _config.outEdges : IsOutline(from, to, _vertices[opposite], _vertices[other], isPoint ? to - view : view);
            if (isSeen && _config.filter?.Invoke(from, to) != false)
                _resultIndices.Add(a, a + _vertices.Length, b + _vertices.Length, a, b + _vertices.Length, b);
        }
    }

    // Both faces lie on the same side of the edge.
    private static bool IsOutline(Vector3 from, Vector3 to, Vector3 opposite, Vector3 other, Vector3 sight)
    {
        var aside = Vector3.Cross(from - to, sight);
        return Vector3.Dot(aside, opposite - to) > 0 == Vector3.Dot(aside, other - to) > 0;
    }

    // For each point the first one in its place, which also gets the normals of all.
    private int[] Merge(Mesh mesh)
    {
        int[] same = new int[_vertices.Length];
        var firsts = new List<int>();
        for (int i = 0; i < same.Length; i++)
        {
            int place = firsts.FindIndex(first => Vector3.Distance(_vertices[first], _vertices[i]) < _config.epsilon);
            if (place < 0)
                firsts.Add(i);
            same[i] = place < 0 ? i : firsts[place];
            if (i < mesh.Normals.Length)
                _normals[same[i]] += mesh.Normals[i];
        }
        return same;
    }

    private void MapEdges()
    {
        var known = new Dictionary<(int, int), int>();
        for (int i = 0; i < _triangles.Length; i += 3)
        {
            var (a, b, c) = (_triangles[i], _triangles[i + 1], _triangles[i + 2]);
            if (a == b || b == c || c == a)
                continue;
            Process(a, b, c);
            Process(b, c, a);
            Process(c, a, b);
        }

        void Process(int from, int to, int opposite)
        {
            if (known.TryAdd((Math.Min(from, to), Math.Max(from, to)), _edges.Count))
                _edges.Add(new SilhouetteEdge(from, to, opposite, NoneIndex));
            else
            {
                int place = known[(Math.Min(from, to), Math.Max(from, to))];
                _edges[place] = _edges[place] with { ti1 = opposite };
            }
        }
    }

    private void CalcNormals()
    {
        if (_config.calcNormals)
        {
            Array.Clear(_normals);
            for (int i = 0; i < _triangles.Length; i++)
            {
                int first = i - i % 3;
                var from = _vertices[_triangles[first]];
                _normals[_triangles[i]] += Calc.Normal(Vector3.Cross(_vertices[_triangles[first + 1]] - from, _vertices[_triangles[first + 2]] - from));
            }
        }
        for (int i = 0; i < _normals.Length; i++)
            _normals[i] = Calc.Normal(_normals[i]);
        if (_config.outEdges)
            TurnRims();
        _resultVertices.Clear();
        foreach (var place in _vertices)
            _resultVertices.Vertex(place, Vector2.Zero, Color.White);
        for (int i = 0; i < _vertices.Length; i++)
            _resultVertices.Vertex(_vertices[i] + _normals[i] * _config.normalsDistance, new Vector2(0, 1 - _ends[i]), Color.White.With(_ends[i]));
    }

    // Where a mesh ends its outline goes on in the same plane, everywhere in the same width.
    private void TurnRims()
    {
        var rims = _edges.FindAll(edge => edge.ti1 == NoneIndex);
        foreach (var (a, b, _, _) in rims)
            _normals[a] = _normals[b] = Vector3.Zero;
        foreach (var (a, b, opposite, _) in rims)
        {
            var away = Face.Out(_vertices[a], _vertices[b], _vertices[opposite]);
            _normals[a] += away;
            _normals[b] += away;
        }
        int[] points = [.. rims.SelectMany(edge => new[] { edge.vi0, edge.vi1 }).Distinct()];
        foreach (int point in points)
        {
            var normal = _normals[point] * (2 / MathF.Max(Sharpest, _normals[point].LengthSquared()));
            float share = MathF.Min(1, RoomAt(point, Calc.Normal(normal), points) / (normal.Length() * _config.normalsDistance));
            (_normals[point], _ends[point]) = (normal * share, 1 - share);
        }
    }

    // As far as this point is the nearest one. In a notch the outline meets itself there.
    private float RoomAt(int point, Vector3 normal, int[] points)
    {
        float room = float.PositiveInfinity;
        foreach (int other in points)
        {
            var way = _vertices[other] - _vertices[point];
            float ahead = Vector3.Dot(way, normal);
            if (ahead > _config.epsilon)
                room = MathF.Min(room, way.LengthSquared() / (2 * ahead));
        }
        return room;
    }

    /// <summary>Two points, and the third one of each face there.</summary>
    private readonly record struct SilhouetteEdge(int vi0, int vi1, int ti0, int ti1);
}
