namespace QuarnGeometry.Core.MeshBuilders;

/// <summary>Draws a curved profile along a path.</summary>
public sealed class SplinesMorphBuilder
{
    public int pathDetail = 8;
    public int profileDetail = 8;

    /// <summary>The picture lies along the profile instead of the path.</summary>
    public bool swapUV;
    public Vector3 upVector = Vector3.UnitY;

    /// <summary>Whose space the mesh is for; without one, the world's.</summary>
    public SceneObject? inverseTransform;

    /// <summary>Segment by segment.</summary>
    public void Build(List<BezierCurve> profile, List<BezierCurve> path, List<Mesh> result)
    {
        foreach (var pathCurve in path)
            foreach (var profileCurve in profile)
            {
                var mesh = new Mesh();
                Build(profileCurve, pathCurve, mesh);
                result.Add(mesh);
            }
    }

    public void Build(BezierCurve profile, BezierCurve path, Mesh result)
    {
        var grid = new QuarnMesh<int, int>();
        grid.CreateDummyGrid(profileDetail, pathDetail);
        var toLocal = inverseTransform != null ? inverseTransform.ToLocal : Matrix4x4.Identity;
        foreach (var vertex in grid.vertices)
        {
            float across = vertex.uv.X / profileDetail, along = vertex.uv.Y / pathDetail, u = profile.TextureCoord(across).X;
            vertex.position = Vector3.Transform(path.TransformPoint(profile.Position(across), along, upVector), toLocal);
            vertex.normal = Vector3.TransformNormal(path.TransformNormal(profile.Normal(across, Vector3.UnitZ), along, upVector), toLocal);
            vertex.uv = swapUV ? new Vector2(u, along) : new Vector2(along, u);
        }
        grid.ToMesh(result);
    }
}
