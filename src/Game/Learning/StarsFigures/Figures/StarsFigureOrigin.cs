namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>The place of one star.</summary>
public sealed class StarsFigureOrigin : Component
{
    [FromScene] private int _number;

    /// <summary>From 1 on.</summary>
    public int Number => _number;

    public SceneObject Transform => Object;
}
