namespace RodIroze.Games.CatchFish;

/// <summary>Where right fish jump to.</summary>
public sealed class CatchFishesTarget : Component
{
    [FromScene] private SceneObject _target;

    public SceneObject Target => _target;
}
