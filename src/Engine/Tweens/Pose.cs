namespace Engine;

/// <summary>A part of an object's place, as it stands in its parent.</summary>
public enum Pose { Position, Rotation, Scale }
