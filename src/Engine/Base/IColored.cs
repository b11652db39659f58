namespace Engine;

/// <summary>What a tween can tint and fade.</summary>
public interface IColored
{
    Color Color { get; set; }
}
