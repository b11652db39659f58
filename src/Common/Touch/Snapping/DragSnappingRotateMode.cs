namespace Utils.Motions.Core.DragDrop.Snapping;

public enum DragSnappingRotateMode { None, RotateToSnapPoint, RotateToOrigin }
