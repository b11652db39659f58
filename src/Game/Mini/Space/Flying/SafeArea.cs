namespace MiniGames.Games.Quarn;

/// <summary>All that the child sees, and a little more above, where things come from. What leaves it has missed Rabbit.</summary>
[Needs(typeof(Area))]
public sealed class SafeArea : Component
{
    [FromScene] private Camera _camera;
    [FromScene] private Area _area;
    [FromScene] private Vector2 _margin = new(2, 5);

    // Windows change their shape.
    protected override void OnFrame()
    {
        var size = new Vector2(_camera.HalfHeight * _camera.Aspect, _camera.HalfHeight) * 2 + _margin * 2;
        if (_area.Size != size)
            _area.Size = size;
    }
}
