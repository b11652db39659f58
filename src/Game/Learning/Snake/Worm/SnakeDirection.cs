namespace RodIroze.Games.Snake;

/// <summary>Turns a piece of the worm. What can be read on it stays upright.</summary>
public sealed class SnakeDirection : Component
{
    [FromScene] private SceneObject? _textTransform;

    public void SetDirection(Vector2 direction)
    {
        const float Least = 0.0001f;
        if (direction.Length() < Least)
            return;
        Object.Angles = new Vector3(0, 0, MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI);
        if (_textTransform != null)
            _textTransform.Rotation = Quaternion.Identity;
    }
}
