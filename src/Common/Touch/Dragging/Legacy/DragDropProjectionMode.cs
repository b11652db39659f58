namespace Utils.Motions.Core.DragDrop;

/// <summary>On what a thing is moved: on others, on an upright plane, on one that faces the camera, on that at the room's near corner, on the walls.</summary>
public enum DragDropProjectionMode { RaycastProjection, PlaneProjection, ScreenPlaneProjection, ScreenProjection, LimitsProjection }
