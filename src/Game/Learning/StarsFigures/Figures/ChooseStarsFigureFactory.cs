using Quarn.Core.Collections;

namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>Makes figures to choose from, each in the next of the places below it.</summary>
public sealed class ChooseStarsFigureFactory : Component
{
    [FromScene] private List<ChooseStarsFigure> _prototypes;
    private RingQueue<ChooseStarsFigurePlace>? _places;

    public ChooseStarsFigure Instantiate(string id)
    {
        var prototype = _prototypes.Find(it => it.Object.Get<StarsFigure>()!.Id == id) ?? throw new InvalidOperationException($"No star figure '{id}' to choose");
        _places ??= new RingQueue<ChooseStarsFigurePlace>(Object.FindAll<ChooseStarsFigurePlace>());
        var figure = SceneObject.Copy(prototype, _places.Dequeue().Transform);
        figure.Collider.Enabled = true;
        return figure;
    }
}
