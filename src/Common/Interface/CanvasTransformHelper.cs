namespace Utils.UI;

/// <summary>Places in the game, on the screen and on a canvas that fills the screen. 0 is the canvas's centre.</summary>
public static class CanvasTransformHelper
{
    public static Vector3 WorldToCanvas(Camera camera, Frame canvas, Vector3 position) => ViewToCanvas(canvas, camera.ToView(position));

    /// <summary>The same for something that perhaps only another camera shows, as buttons of a menu.</summary>
    public static Vector3 ShownToCanvas(Camera camera, Frame canvas, Vector3 position)
    {
        bool isSeen = camera.ToView(position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };
        return WorldToCanvas(isSeen ? camera : Camera.Showing(position) ?? camera, canvas, position);
    }

    public static Vector3 ScreenToCanvas(Camera camera, Frame canvas, Vector3 position) =>
        ViewToCanvas(canvas, new Vector3(position.X / Screen.Width, position.Y / Screen.Height, 0));

    /// <summary>Both coordinates are shares of the screen's height.</summary>
    public static Vector3 ScreeNormalizedToCanvas(Camera camera, Frame canvas, Vector3 position) =>
        ScreenToCanvas(camera, canvas, position * Screen.Height);

    public static Vector3 CanvasToScreen(Camera camera, Frame canvas, Vector3 position)
    {
        var box = canvas.Box;
        return new Vector3((position.X / box.Width + 0.5f) * Screen.Width, (position.Y / box.Height + 0.5f) * Screen.Height, 0);
    }

    private static Vector3 ViewToCanvas(Frame canvas, Vector3 view)
    {
        var box = canvas.Box;
        return new Vector3((view.X - 0.5f) * box.Width, (view.Y - 0.5f) * box.Height, 0);
    }
}
