namespace Engine;

/// <summary>Whether a drawable is seen everywhere, only inside masks or only outside them.</summary>
public enum MaskMode { None, Inside, Outside }
