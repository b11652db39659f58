namespace Utils.Meshes;

internal static class Face
{
    /// <summary>Out of a triangle through its side from a to b, in its own plane.</summary>
    public static Vector3 Out(Vector3 a, Vector3 b, Vector3 opposite)
    {
        Vector3 along = Calc.Normal(b - a), away = a - opposite;
        return Calc.Normal(away - along * Vector3.Dot(away, along));
    }
}
