namespace RodIroze.Games.CatchFish;

/// <summary>Makes the looks of fish from the scene's templates.</summary>
public sealed class CatchFishViewFactory(IReadOnlyList<CatchFishView> prototypes)
{
    public CatchFishView Instantiate(string viewId, SceneObject parent) =>
        SceneObject.Copy(prototypes.FirstOrDefault(it => it.Id == viewId) ?? throw new KeyNotFoundException($"No fish looks like '{viewId}'"), parent);

    public IEnumerable<string> GetIds(CatchFishViewType type) => prototypes.Where(it => it.FishViewType == type).Select(it => it.Id);
}
