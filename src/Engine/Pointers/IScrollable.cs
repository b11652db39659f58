namespace Engine;

/// <summary>Moves with the mouse wheel, and with the arrow keys when it lies in the middle of the window.</summary>
public interface IScrollable
{
    /// <summary>Notches of the wheel, sideways and upwards; positive ones bring what lies to the left, and what lies above.</summary>
    void OnScroll(Vector2 notches);
}
