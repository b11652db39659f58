namespace Quarn.Core;

/// <summary>A place in a grid of cells.</summary>
public record struct Vector3Int(int x, int y, int z);

/// <summary>Cells side by side, both ends included. A size may also point backwards.</summary>
public record struct BoundsInt(Vector3Int position, Vector3Int size);

public static class BoundsIntExtension
{
    /// <summary>Grown so far that the point is inside.</summary>
    public static BoundsInt Expand(this BoundsInt box, Vector3Int point)
    {
        var (x, width) = Expand(box.position.x, box.size.x, point.x);
        var (y, height) = Expand(box.position.y, box.size.y, point.y);
        var (z, depth) = Expand(box.position.z, box.size.z, point.z);
        return new BoundsInt(new Vector3Int(x, y, z), new Vector3Int(width, height, depth));
    }

    private static (int Position, int Size) Expand(int position, int size, int point)
    {
        int low = Math.Min(point, Math.Min(position, position + size)), high = Math.Max(point, Math.Max(position, position + size));
        return (low, high - low);
    }
}
