using Quarn.Core;

namespace Quarn.Game.Mechanics.GridItems.Grid.SteppedRows;

public class ItemsGridSteppedRowsConfig : GridConfigBase
{
    [FromScene] private RangeInteger _itemsInRowRange;
    [FromScene] private RangeInteger _rowsAmountRange;
    [FromScene] private float _cellsDistanceY = 0.5f;
    [FromScene] private float _maxCellsDistanceX = 1;

    public override IGrid CreateGrid(Vector2 rootPoint, int itemsCount, Vector2 gridSize) => new ItemsGridSteppedRows(
        new ItemsGridSteppedRowsArgs(itemsCount, gridSize, rootPoint, _itemsInRowRange, _rowsAmountRange, _cellsDistanceY, _maxCellsDistanceX));
}

public readonly record struct ItemsGridSteppedRowsArgs(
    int ItemsCount, Vector2 GridSize, Vector2 RootPoint, RangeInteger ItemsInRowRange, RangeInteger RowsAmountRange, float CellsDistanceY, float MaxCellsDistanceX);
