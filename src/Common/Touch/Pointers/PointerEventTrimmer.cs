namespace Utils.PointersEvents;

/// <summary>Margins of the screen, in pixels: left and top, right and bottom.</summary>
public class PointerEventTrimmer(Camera camera, Vector2 lt, Vector2 rb)
{
    private Vector2 Min => new(lt.X, rb.Y);

    private Vector2 Max => new(Screen.Width - rb.X, Screen.Height - lt.Y);

    /// <summary>How far a point lies in the margins; zero between them.</summary>
    public Vector2 GetDelta(Vector2 cursor) => Vector2.Min(cursor - Min, Vector2.Zero) + Vector2.Max(cursor - Max, Vector2.Zero);

    public bool Filt(PointerEvent e) => GetDelta(e.cursor) == Vector2.Zero;

    public PointerEvent Trim(PointerEvent e)
    {
        var cursor = Vector2.Clamp(e.cursor, Min, Max);
        return new PointerEvent(e.id, e.pointer, e.type, cursor, camera.ScreenRay(cursor));
    }

    public Vector2 GetMaxDelta() => Vector2.Max(lt, rb);
}
