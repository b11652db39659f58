namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>A place in the sky for one figure.</summary>
public sealed class ChooseStarsFigurePlace : Component
{
    public SceneObject Transform => Object;
}
