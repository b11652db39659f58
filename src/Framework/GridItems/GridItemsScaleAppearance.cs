using Quarn.Core.Asyncs;

namespace Quarn.Game.Mechanics.GridItems.Appearance;

/// <summary>Shows the rows from the top, hides them from the bottom.</summary>
public sealed class GridItemsScaleAppearance(float showElementDuration, float hideElementDuration, float rowScaleDelay) : IGridItemsAppearance
{
    private List<IGridItemAppearance[]> _showOrder = [];

    public void SetupItems(IEnumerable<IGridItemAppearance> items) =>
        _showOrder = items.GroupBy(item => item.CellPosition.Y).OrderByDescending(row => row.Key).Select(row => row.ToArray()).ToList();

    public void ClearItemsList() => _showOrder.Clear();

    public async Promise ShowItems()
    {
        foreach (var row in _showOrder)
        {
            // Not awaited: the items of a row come together, and the next row while they still grow.
            foreach (var item in row)
                item.Show(showElementDuration).Forget();
            await Timeline.Delay(rowScaleDelay);
        }
    }

    public async Promise HideItems()
    {
        foreach (var row in Enumerable.Reverse(_showOrder))
        {
            foreach (var item in row)
                item.Hide(hideElementDuration).Forget();
            await Timeline.Delay(rowScaleDelay);
        }
    }
}
