namespace RodIroze.Games.Snake;

public sealed class SnakeUnitChildViews : Component
{
    private List<ISnakeUnitView> _childViews = [];

    public void SetContentUnit(SnakeItemSettings unit)
    {
        foreach (var view in _childViews)
            view.SetContentUnit(unit);
    }

    protected override void OnCreated() => _childViews = [.. Object.FindAll<ISnakeUnitView>()];
}
