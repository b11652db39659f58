namespace Utils.Meshes;

/// <summary>The triangles of a mesh that is built again and again without new memory. Those that are left over have no size.</summary>
public sealed class MeshIndexBuffer(int capacity = 12)
{
    private int[] _indices = new int[capacity];

    public int[] indices => _indices;

    public int count { get; private set; }

    public void Clear()
    {
        Array.Clear(_indices, 0, count);
        count = 0;
    }

    public void Add(params ReadOnlySpan<int> corners)
    {
        if (count + corners.Length > _indices.Length)
            Array.Resize(ref _indices, Math.Max(count + corners.Length, 2 * count));
        corners.CopyTo(_indices.AsSpan(count));
        count += corners.Length;
    }
}
