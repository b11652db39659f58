namespace Utils.Motions.Core.DragDrop;

/// <summary>The point by which a thing is put into a place, and what of it counts there beside the position.</summary>
public readonly record struct SnapTransform(SceneObject? transform, bool useRotation, bool useScale);
