namespace Engine;

/// <summary>A corner of a quad that is no rectangle.</summary>
/// <param name="Tint">Multiplied by its opacity.</param>
/// <param name="Across">Its place in the whole thing, from 0, 0 to 1, 1.</param>
internal readonly record struct Corner(Vector3 At, uint Tint, Vector2 Uv, Vector2 Across);
