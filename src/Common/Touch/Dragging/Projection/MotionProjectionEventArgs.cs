using Utils.PointersEvents;

namespace Utils.Motions.Core.DragDrop;

/// <param name="entryPosition">Without the lift.</param>
/// <param name="share">Of its full size, at most 1.</param>
public readonly record struct MotionProjectionEventArgs(Vector3 entryPosition, float share, bool snap2Floor, bool snap2Cursor, PointerEvent pointerEvent);
