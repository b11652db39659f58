using Quarn.Core.Asyncs;
using Quarn.Game.Mechanics.GridItems.Appearance;

namespace Quarn.Game.Mechanics.GridItems;

/// <summary>Sets things in rows about its object's place and shows or hides them row by row.</summary>
public class GridItemsGroup : Component
{
    [FromScene] private Vector2 _size;
    [FromScene] private GridConfigBase _gridConfig;
    [FromScene] private GridItemAppearenceConfigBase _appearenceConfig;
    private IGridItemsAppearance? _appearance;

    public void SetupItems(IGridItem[] items)
    {
        var grid = CalculateGrid(items.Length);
        var cells = grid.GetCells();
        for (int i = 0; i < cells.Length; i++)
        {
            items[i].SetCellPosition(cells[i]);
            items[i].SetCellSize(grid.CellSize);
        }
        _appearance = _appearenceConfig.CreateAppearance();
        _appearance.SetupItems(items.Cast<IGridItemAppearance>());
    }

    public Promise ShowItems() => _appearance?.ShowItems() ?? Promise.Completed;

    public Promise HideItems() => _appearance?.HideItems() ?? Promise.Completed;

    public IGrid CalculateGrid(int itemsCount) => _gridConfig.CreateGrid(new Vector2(Object.Position.X, Object.Position.Y), itemsCount, _size);
}
