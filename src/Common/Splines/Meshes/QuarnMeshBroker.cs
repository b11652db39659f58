namespace QuarnGeometry.Core;

/// <summary>Puts copies of models together into one mesh.</summary>
public sealed class QuarnMeshBroker
{
    private readonly List<Vector3> _vertices = [], _normals = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<int> _triangles = [];

    /// <summary>As the model would look from the object if it stood there. It counts from the middle of the world, where templates stand.</summary>
    public void Add(Model model, float scale, Quaternion rotation, Vector3 position, SceneObject space)
    {
        var mesh = model.Mesh;
        var place = model.Object.ToWorld * Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(position) * space.ToLocal;
        int first = _vertices.Count;
        for (int i = 0; i < mesh.Points.Length; i++)
        {
            _vertices.Add(Vector3.Transform(mesh.Points[i], place));
            _normals.Add(Calc.Normal(Vector3.TransformNormal(i < mesh.Normals.Length ? mesh.Normals[i] : -Vector3.UnitZ, place)));
            _uvs.Add(i < mesh.Uv.Length ? mesh.Uv[i] : default);
        }
        _triangles.AddRange(mesh.Triangles.Select(i => first + i));
    }

    public Mesh ToMesh(Mesh? mesh = null)
    {
        mesh ??= new Mesh();
        (mesh.Points, mesh.Normals, mesh.Uv) = ([.. _vertices], [.. _normals], [.. _uvs]);
        mesh.Triangles = [.. _triangles];
        return mesh;
    }
}
