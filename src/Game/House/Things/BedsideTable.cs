namespace Zuraverov.Childroom;

/// <summary>One of its drawers is open at a time.</summary>
public sealed class BedsideTable : Component
{
    private BedsideTableShelf? _openShelf;

    [FromScene] public BedsideTableShelf[] shelves = [];

    protected override void OnCreated()
    {
        foreach (var shelf in shelves)
            shelf.onShelfClick += Open;
    }

    private void Open(BedsideTableShelf shelf)
    {
        if (_openShelf == shelf)
        {
            _openShelf = null;
            return;
        }
        if (_openShelf != null)
            _openShelf.ChangeShelfState();
        _openShelf = shelf;
    }
}
