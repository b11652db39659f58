namespace Utils.Motions;

/// <summary>How one object follows another: smoothly, at once, turning with it.</summary>
[Flags]
public enum BindingStatus { None, VirtualBinding = 1, Position = 2, Strict = 4, Rotation = 8 }
