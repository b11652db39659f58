namespace RodIroze.Games.CatchFish;

/// <summary>A place in the bucket.</summary>
public sealed class FishesCatchTarget : Component
{
    public SceneObject Target => Object;
}
