namespace RodIroze.Games.StarsFigures.Star;

/// <summary>Where right stars jump to.</summary>
public sealed class StarsTarget : Component
{
    [FromScene] private SceneObject _target;

    public SceneObject Target => _target;
}
