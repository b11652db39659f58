namespace Utils.Motions.Core.DragDrop.Snapping;

public enum DragSnappingScaleMode { None, ScaleToSnapPoint, ScaleToOrigin }
