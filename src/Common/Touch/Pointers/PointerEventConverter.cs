namespace Utils.PointersEvents;

/// <summary>Gives events the rays of one camera. Fingers outside the screen count at its edge.</summary>
public class PointerEventConverter(Camera camera)
{
    public PointerEvent Convert(Pointer pointer, PointerEventType type) => Make(pointer.Id, PointerFilter.None, type, pointer.Position);

    /// <summary>The same once more, as the camera stands now.</summary>
    public PointerEvent Invalidate(PointerEvent e) => Make(e.id, e.pointer, e.type, e.cursor);

    private PointerEvent Make(int id, PointerFilter pointer, PointerEventType type, Vector2 cursor)
    {
        cursor = Vector2.Clamp(cursor, Vector2.Zero, new Vector2(Screen.Width, Screen.Height));
        return new PointerEvent(id, pointer, type, cursor, camera.ScreenRay(cursor));
    }
}
