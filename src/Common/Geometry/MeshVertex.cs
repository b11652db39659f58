namespace Utils.Geometry;

/// <summary>All vertices of a mesh that stand in one place.</summary>
public class MeshVertex(Vector3 position, int originIndex)
{
    public readonly Vector3 p = position;
    public Vector3 n;

    /// <summary>Of the first one.</summary>
    public readonly int originIndex = originIndex;
    public int count = 1;
}
