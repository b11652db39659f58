namespace QuarnGeometry.Core.Frustum.Bsp;

/// <summary>Halves boxes; the upper half comes first.</summary>
public static class BoundsSplitExtension
{
    public static void LongAxisSplit(this Bounds bounds, out Bounds bounds0, out Bounds bounds1)
    {
        var size = bounds.Size;
        if (size.X > size.Y && size.X > size.Z)
            bounds.SplitX(out bounds0, out bounds1);
        else if (size.Y > size.Z)
            bounds.SplitY(out bounds0, out bounds1);
        else
            bounds.SplitZ(out bounds0, out bounds1);
    }

    public static void SplitX(this Bounds bounds, out Bounds bounds0, out Bounds bounds1) => bounds.Split(Vector3.UnitX, out bounds0, out bounds1);

    public static void SplitY(this Bounds bounds, out Bounds bounds0, out Bounds bounds1) => bounds.Split(Vector3.UnitY, out bounds0, out bounds1);

    public static void SplitZ(this Bounds bounds, out Bounds bounds0, out Bounds bounds1) => bounds.Split(Vector3.UnitZ, out bounds0, out bounds1);

    private static void Split(this Bounds bounds, Vector3 axis, out Bounds bounds0, out Bounds bounds1)
    {
        Vector3 offset = bounds.Size * axis / 4, size = bounds.Size * (Vector3.One - axis / 2);
        bounds0 = new Bounds(bounds.Center + offset, size);
        bounds1 = new Bounds(bounds.Center - offset, size);
    }
}
