namespace RodIroze.Games.MixMixBox;

/// <summary>A row of toys or boxes.</summary>
public sealed class ToyArranger : Component
{
    [FromScene] private float _distance = 1.25f;
    [FromScene] private List<ToySize> _objects;

    public void SetPositions()
    {
        var places = ToyRowLayout.Places([.. _objects.Select(it => it.Width)], _distance);
        for (int i = 0; i < places.Length; i++)
            _objects[i].Object.LocalPosition = places[i];
    }

    public void SwapObjects(int i, int j) => (_objects[i], _objects[j]) = (_objects[j], _objects[i]);

    public SceneObject GetToy(int index) => _objects[index].Object;
}
