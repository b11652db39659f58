namespace Quarn.Game.LearnWrite;

public readonly record struct SpriteMeshVertex(Vector3 position, Vector2 uv, Color color);
