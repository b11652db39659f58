namespace Engine;

/// <summary>All drawables at and below it are drawn together, before or after everything else at its level.</summary>
public class SortGroup : Component
{
    private int _layer, _order;

    /// <summary>Goes before the order.</summary>
    public int Layer
    {
        get => _layer;
        set
        {
            _layer = value;
            SceneObject.TreeVersion++;
        }
    }

    public int Order
    {
        get => _order;
        set
        {
            if (_order == value)
                return;
            _order = value;
            SceneObject.TreeVersion++;
        }
    }
}
