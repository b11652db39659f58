namespace Utils.Motions.Core.DragDrop;

/// <summary>What a thing does: moves by itself, lies in a hand, is over a place, is held by one.</summary>
[Flags]
public enum DragEntryLocks { None, User = 1, Move = 2, Drag = 4, SnappingMove = 8, SnappingApply = 16 }
