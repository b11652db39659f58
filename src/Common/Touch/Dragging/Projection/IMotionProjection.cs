namespace Utils.Motions.Core.DragDrop;

public interface IMotionProjection
{
    Ray ray { get; }

    /// <summary>Where the body should be.</summary>
    Vector3 projection { get; }

    /// <summary>Where its foot should be, before the limits of the room.</summary>
    Vector3 projectionOrigin { get; }

    IMotionProjectionRaycaster raycaster { get; set; }

    void ClearCursorOffset();

    void ListenPointerEvent(MotionProjectionEventArgs args);
}

public interface IMotionProjectionRaycaster
{
    /// <summary>The distance counts in any case.</summary>
    bool Raycast(Ray ray, out float enter);
}
