using Quarn.Core;

namespace Quarn.Game.Mechanics.GridItems.Grid.SteppedRows;

/// <summary>Centred rows of square cells. What doesn't fill a row evenly goes to the top row.</summary>
public sealed class ItemsGridSteppedRows : IGrid
{
    private readonly ItemsRow[] _rows;
    private readonly Vector2 _cellsDistance;

    public ItemsGridSteppedRows(ItemsGridSteppedRowsArgs args)
    {
        var (count, size, root) = (args.ItemsCount, args.GridSize, args.RootPoint);
        float gap = args.CellsDistanceY;
        var (rows, topItems, rowItems) = Divide(count, args.ItemsInRowRange, args.RowsAmountRange);
        float cell = MathF.Min(size.X / topItems, size.Y / rows) - gap;
        CellSize = new Vector2(cell);
        _cellsDistance = new Vector2(MathF.Min(MathF.Max(size.X / topItems - cell, gap), args.MaxCellsDistanceX), gap);
        if (count <= args.ItemsInRowRange.min + count % 2)
        {
            _rows = [Row(0, count)];
            return;
        }
        _rows = new ItemsRow[rows];
        for (int i = 0; i < rows; i++)
            _rows[i] = Row((cell + gap) * ((rows - 1) / 2f - i), i == 0 ? topItems : rowItems);

        ItemsRow Row(float y, int items) => new(root + new Vector2(0, y), items, cell, _cellsDistance.X);
    }

    public Vector2 CellSize { get; }

    /// <summary>From the bottom row up, each from left to right.</summary>
    public Vector2[] GetCells() => [.. _rows.Reverse().SelectMany(row => row.CalcPositions())];

    private static (int Rows, int TopItems, int RowItems) Divide(int count, RangeInteger inRow, RangeInteger rowsRange)
    {
        int full = inRow.max == 0 ? 0 : count / inRow.max;
        int rows = full + (inRow.IsInRange(count - full * inRow.max) ? 1 : 0);
        rows = Math.Min(Math.Max(rows, rowsRange.min), rowsRange.max);
        int rowItems = rows == 0 ? 0 : Math.Min(Math.Max(count / rows, inRow.min), inRow.max);
        int topItems = count - rowItems * (rows - 1);
        if (topItems < 0)
            throw new ArgumentException($"{count} items don't fill {rows} rows of {rowItems}");
        return (rows, topItems, rowItems);
    }
}
