namespace RodIroze.Games.Snake;

/// <summary>A link of the worm, or its tail.</summary>
public sealed class SnakeSegment : Component
{
    [FromScene] private SnakeUnitChildViews _views;
    [FromScene] private SnakeDirection _direction;
    /// <summary>The tail has none.</summary>
    [FromScene] private Text? _text;
    [FromScene] private SortGroup _sortingGroup;
    private SnakeItemSettings? _unit;

    public Vector3 Position => Object.Position;

    /// <summary>Towards the head.</summary>
    public Vector2 Direction { get; private set; }

    public void SetPosition(Vector2 position) => Object.Position = new Vector3(position, 0);

    /// <param name="direction">Away from the head.</param>
    public void SetDirection(Vector2 direction)
    {
        Direction = -direction;
        _direction.SetDirection(-direction);
    }

    public void SetSortingOrder(int order) => _sortingGroup.Order = order;

    public void SetLetter(SnakeItemSettings unit)
    {
        if (unit == _unit)
            return;
        _unit = unit;
        _views.SetContentUnit(unit);
        if (_text == null)
            return;
        _text.Value = unit.Letter.ToUpperInvariant();
        // Without a letter its bright ground would hide the colour that was eaten.
        if (unit.Letter == "")
            _text.Object.Parent!.Active = false;
    }
}
