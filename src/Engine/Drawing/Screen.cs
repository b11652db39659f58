namespace Engine;

/// <summary>The window's inside, in pixels.</summary>
public static class Screen
{
    public static int Width => Window.Width;

    public static int Height => Window.Height;

    /// <summary>Free of notches and rounded corners.</summary>
    public static Rect Safe => Window.Safe;

    /// <summary>Pixels for each pixel of an ordinary screen.</summary>
    public static float Density => Window.Density;
}
