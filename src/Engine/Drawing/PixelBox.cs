using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A part of a picture in whole pixels, from the lower left corner. The upper right one lies outside.</summary>
[StructLayout(LayoutKind.Sequential)]
internal readonly record struct PixelBox(int Left, int Bottom, int Right, int Top)
{
    public int Width => Right - Left;

    public int Height => Top - Bottom;

    public long Area => Width <= 0 || Height <= 0 ? 0 : (long)Width * Height;

    /// <summary>All pixels that a part of this shape touches, with the soft ones at its rim.</summary>
    public static PixelBox Around(Vector2 low, Vector2 high) =>
        new((int)MathF.Floor(low.X) - 1, (int)MathF.Floor(low.Y) - 1, (int)MathF.Ceiling(high.X) + 1, (int)MathF.Ceiling(high.Y) + 1);

    public PixelBox With(in PixelBox other) =>
        new(Math.Min(Left, other.Left), Math.Min(Bottom, other.Bottom), Math.Max(Right, other.Right), Math.Max(Top, other.Top));

    public PixelBox Within(in PixelBox other) =>
        new(Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom), Math.Min(Right, other.Right), Math.Min(Top, other.Top));

    public bool Meets(in PixelBox other) => Left < other.Right && other.Left < Right && Bottom < other.Top && other.Bottom < Top;
}
