namespace Engine;

/// <summary>How a sprite fills a given size: stretched, stretched without its borders, or repeated.</summary>
public enum PictureMode { Whole, Sliced, Tiled }
