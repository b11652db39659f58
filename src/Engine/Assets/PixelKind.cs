namespace Engine;

/// <summary>How a texture keeps its pixels. Cameras draw into a Target.</summary>
public enum PixelKind { Rgba, Argb, Alpha, Target }
