namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>Makes the figure that is drawn in this round.</summary>
public sealed class DrawStarsFigureFactory : Component
{
    [FromScene] private List<DrawStarsFigure> _prototypes;
    [FromScene] private SceneObject _parent;

    public DrawStarsFigure Instantiate(string id)
    {
        var prototype = _prototypes.Find(it => it.Id == id) ?? throw new InvalidOperationException($"No star figure '{id}' to draw");
        var figure = SceneObject.Copy(prototype, _parent);
        // Its stars are tapped, not the figure.
        figure.Collider.Enabled = false;
        return figure;
    }
}
