namespace RodIroze.Games.StarsFigures.Star;

/// <summary>Makes the looks of stars from the scene's templates.</summary>
public sealed class StarViewFactory(IReadOnlyList<StarView> prototypes)
{
    public StarView Instantiate(string viewId, SceneObject parent) => SceneObject.Copy(prototypes.First(it => it.Id == viewId), parent);

    public Dictionary<StarViewType, List<string>> GetIdsByType() =>
        prototypes.GroupBy(it => it.StarViewType, it => it.Id).ToDictionary(ids => ids.Key, ids => ids.ToList());
}
