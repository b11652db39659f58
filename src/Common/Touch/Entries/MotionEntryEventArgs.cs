/*
 * Carries the pointer event to the listeners of a motion entry.
 */
using Utils.PointersEvents;

namespace Utils.Motions.Core;

public delegate void MotionEntryEvent(MotionEntry sender, MotionEntryEventArgs args);

public readonly record struct MotionEntryEventArgs(PointerEvent pointerEvent);
