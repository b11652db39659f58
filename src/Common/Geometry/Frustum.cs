namespace Utils.Geometry;

/// <summary>What a camera, or a lamp, reaches.</summary>
public class Frustum
{
    private readonly Plane[] _planes = new Plane[6];

    public Frustum() { }

    public Frustum(Matrix4x4 worldToProjection) => Invalidate(worldToProjection);

    public Frustum(Camera camera) => Invalidate(camera);

    public void Invalidate(Matrix4x4 worldToProjection) => Calc.Frustum(worldToProjection, _planes);

    public void Invalidate(Camera camera) => camera.Frustum.CopyTo(_planes);

    public bool Cross(Bounds bounds) => Calc.Sees(_planes, bounds);
}
