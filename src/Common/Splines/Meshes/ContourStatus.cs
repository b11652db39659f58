namespace QuarnGeometry.Core.MeshBuilders;

/// <summary>Where something lies, seen from an outline; both, when it crosses it.</summary>
[Flags]
public enum ContourStatus { None = 0, Inside = 1, Outside = 2 }
