using Utils.PointersEvents;

namespace Utils.Motions.Core.DragDrop;

/// <param name="entryPosition">Without the lift.</param>
public readonly record struct MotionProjectionEventArgs(Vector3 entryPosition, bool snap2Floor, bool snap2Cursor, PointerEvent pointerEvent);
