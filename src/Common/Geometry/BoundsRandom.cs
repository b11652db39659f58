namespace Utils.Geometry;

public static class BoundsHelper
{
    public static Vector3 RandomPoint(Bounds bounds)
    {
        var (min, max) = (bounds.Min, bounds.Max);
        return new Vector3(Dice.Float(min.X, max.X), Dice.Float(min.Y, max.Y), Dice.Float(min.Z, max.Z));
    }
}
