using Utils.PointersEvents;

namespace Utils.Motions.Core.DragDrop;

/// <summary>Turns a finger on the screen into a place in the room. The thing keeps the grip: it stays under the finger as it was touched.</summary>
public class MotionProjection(Camera camera, IMotionLimitsReference limits, EntryColliders colliders) : IMotionProjection
{
    private Vector2 _cursorOffset;
    private Vector3 _pivotOffset, _centerOffset;
    private float _share = 1;

    public Ray ray { get; private set; }

    public Vector3 projection { get; private set; }

    public Vector3 projectionOrigin { get; private set; }

    public IMotionProjectionRaycaster raycaster { get; set; } = new MotionProjectionRaycasterLimit(limits);

    public void ClearCursorOffset() => _cursorOffset = Vector2.Zero;

    public void ListenPointerEvent(MotionProjectionEventArgs args)
    {
        if (args.pointerEvent.type == PointerEventType.Start)
            Grip(args);
        if (args.pointerEvent.type != PointerEventType.None)
            Project(args);
    }

    private void Grip(MotionProjectionEventArgs args)
    {
        var bottom = colliders.GetBottomPoint();
        var place = camera.ToScreen(bottom);
        _cursorOffset = new Vector2(place.X, place.Y) - args.pointerEvent.cursor;
        var center = colliders.GetBounds().Center;
        _pivotOffset = args.entryPosition - center;
        _centerOffset = center - bottom;
        _share = args.share;
    }

    private void Project(MotionProjectionEventArgs args)
    {
        // Taken out of a place where it was small, it grows around the finger.
        float growth = args.share / _share;
        ray = camera.ScreenRay(args.pointerEvent.cursor + (args.snap2Cursor ? Vector2.Zero : _cursorOffset * growth));
        raycaster.Raycast(ray, out float enter);
        var foot = ray.At(enter);
        if (args.snap2Floor)
            foot.Y = limits.value.GetFloor();
        projectionOrigin = foot;
        // Half its size: things may stick out of the room by a quarter, which feels less narrow.
        projection = limits.value.Limit(foot + _centerOffset * growth, colliders.GetBounds().Size / 2) + _pivotOffset * growth;
    }
}
