namespace RodIroze.Games.StarsFigures;

/// <summary>A place for one star that the catcher holds.</summary>
public sealed class StarsCatchTarget : Component
{
    public SceneObject Target => Object;
}
