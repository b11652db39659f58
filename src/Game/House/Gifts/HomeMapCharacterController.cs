using Quarn.Controls.Layout;

namespace Zuraverov.UI.HomeMap;

/// <summary>Shows on the plan where a friend is. Who waits in the panel isn't in the house.</summary>
public sealed class HomeMapCharacterController : Component
{
    private const float StageHeight = 8;

    [FromScene] private SceneObject? _heroTransform;
    [FromScene] private LayoutRect _rect;

    /// <summary>The foot of the house in its scene.</summary>
    [FromScene] private float _ground = -12;

    /// <summary>Pixels of the plan for a unit of the house, and from floor to floor.</summary>
    [FromScene] private Vector2 _scale = new(46, 236);

    /// <summary>On the lowest floor, beside the middle of the screen.</summary>
    [FromScene] private float _lowest = -402;

    /// <summary>The lowest floor is 0.</summary>
    public int Stage { get; private set; }

    /// <summary>In pixels of the plan.</summary>
    public Vector2 Place
    {
        get => new(_rect.AlignPosition.X, _rect.AlignPosition.Y);
        set => _rect.AlignPosition = new Vector3(value, 0);
    }

    public void UpdatedPosition()
    {
        // The panel hangs between the camera and the house.
        Object.Active = _heroTransform != null && _heroTransform.Position.Z >= 0;
        if (_heroTransform == null)
            return;
        var place = _heroTransform.Position;
        Stage = Math.Clamp((int)MathF.Floor((place.Y - _ground) / StageHeight), 0, 2);
        Place = new Vector2(place.X * _scale.X, _lowest + Stage * _scale.Y);
    }
}
