namespace RodIroze.Games.FindTheSame;

/// <summary>Where a pair lies in the basket.</summary>
public sealed class BasketTarget : Component
{
    public SceneObject Target => Object;
}
