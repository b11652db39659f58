namespace RodIroze.Games.MixMixBox;

/// <summary>The row in which toys change places.</summary>
public sealed class PlaceSpritesEvenly : Component
{
    [FromScene] private float _distance = 1.25f;
    private List<ToyDragDrop> _objects = [];

    /// <param name="objects">The row itself: swaps change it.</param>
    public void Init(List<ToyDragDrop> objects) => _objects = objects;

    public void SwapObjects(int i, int j)
    {
        (_objects[i], _objects[j]) = (_objects[j], _objects[i]);
        _objects[i].CurrentId = i;
        _objects[j].CurrentId = j;
    }

    public void SetPositions()
    {
        foreach (var (toy, place) in _objects.Zip(Places()))
            toy.SetPosition(place);
    }

    public void SetPositionsTween(float duration)
    {
        foreach (var (toy, place) in _objects.Zip(Places()))
            toy.SetPositionTween(place, duration);
    }

    private Vector3[] Places() => ToyRowLayout.Places([.. _objects.Select(toy => toy.Width)], _distance);
}
