using Utils.PointersEvents;

namespace Utils.Motions;

public delegate void MotionSystemEvent(MotionSystem sender, MotionSystemEventArgs args);

/// <summary>Without a container the finger holds nothing.</summary>
public readonly record struct MotionSystemEventArgs(PointerEvent pointerEvent, MotionContainer? motionContainer);
