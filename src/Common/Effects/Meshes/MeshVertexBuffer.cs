namespace Utils.Meshes;

/// <summary>The points of a mesh that is built again and again without new memory.</summary>
/// <param name="capacity">Of a mesh whose size is known. More find room, too.</param>
public sealed class MeshVertexBuffer(int capacity = 4)
{
    private Vector3[] _vertices = new Vector3[capacity];
    private Vector2[] _uvs = new Vector2[capacity];
    private Color[] _colors = new Color[capacity];

    public int count { get; private set; }

    public void Clear() => count = 0;

    public void Vertex(Vector3 position, Vector2 uv, Color color)
    {
        if (count == _vertices.Length)
        {
            int more = Math.Max(4, 2 * count);
            Array.Resize(ref _vertices, more);
            Array.Resize(ref _uvs, more);
            Array.Resize(ref _colors, more);
        }
        (_vertices[count], _uvs[count], _colors[count]) = (position, uv, color);
        count++;
    }

    /// <summary>The mesh shows the buffers' own arrays: whoever builds anew binds anew.</summary>
    public void Bind(Mesh mesh, MeshIndexBuffer indices)
    {
        // Points that are left over would count for the mesh's size.
        Array.Fill(_vertices, count > 0 ? _vertices[0] : Vector3.Zero, count, _vertices.Length - count);
        (mesh.Points, mesh.Uv, mesh.Colors, mesh.Triangles) = (_vertices, _uvs, _colors, indices.indices);
    }
}
