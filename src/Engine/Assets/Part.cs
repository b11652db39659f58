namespace Engine;

/// <summary>A rectangle to draw: its place around the pivot and in the texture.</summary>
internal readonly record struct Part(Rect Place, Rect Uv, bool IsOpaque);
