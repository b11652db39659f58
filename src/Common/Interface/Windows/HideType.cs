namespace Velko.UI;

/// <summary>Whether the scene behind a window is bright again when it has gone.</summary>
public enum HideType { None, Full, Soft }
