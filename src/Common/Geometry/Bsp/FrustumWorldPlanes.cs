namespace QuarnGeometry.Core.Frustum;

/// <summary>What a camera sees, as six planes that look inwards.</summary>
public class FrustumWorldPlanes
{
    public Plane[] planes { get; } = new Plane[6];

    /// <summary>Also for some boxes just beside the view.</summary>
    public bool IsVisible(Bounds bounds) => Calc.Sees(planes, bounds);
}

public static class FrustumPlanesExtension
{
    public static void FromCamera(this FrustumWorldPlanes frustumPlanes, Camera camera) => camera.Frustum.CopyTo(frustumPlanes.planes);
}
