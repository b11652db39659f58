/*
 * Holds the places and speeds that the painters share, and the picture they draw.
 */
namespace Bench;

/// <summary>Squares of 32 pixels that fly about a window of 1280 x 720.</summary>
internal sealed class MovingSprites
{
    public const int Side = 32, Width = 1280, Height = 720;

    public readonly Vector2[] Places, Speeds;

    public MovingSprites(int count)
    {
        // The fixed seed gives each process the same squares.
        var random = new Random(1);
        Places = [.. Enumerable.Range(0, count).Select(_ => new Vector2(random.Next(Width), random.Next(Height)))];
        Speeds = [.. Enumerable.Range(0, count).Select(_ => new Vector2(random.Next(1, 5), random.Next(1, 5)))];
    }

    public static Vector2 Move(Vector2 place, ref Vector2 speed)
    {
        place += speed;
        // Only the speed turns; the place may lie outside for a step. From 1278 at speed 4 it goes
        // to 1282, then back to 1278.
        if (place.X is < 0 or > Width)
            speed.X = -speed.X;
        if (place.Y is < 0 or > Height)
            speed.Y = -speed.Y;
        return place;
    }

    public static byte[] Picture()
    {
        byte[] pixels = new byte[Side * Side * 4];
        Array.Fill(pixels, byte.MaxValue);
        return pixels;
    }
}
