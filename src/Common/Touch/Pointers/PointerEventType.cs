namespace Utils.PointersEvents;

/// <summary>Idle: the finger rests where it was, while the camera may not.</summary>
public enum PointerEventType { None, Start, Move, Finish, Cancel, Idle }
