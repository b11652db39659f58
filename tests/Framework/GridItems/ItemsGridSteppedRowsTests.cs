using Quarn.Core;
using Quarn.Game.Mechanics.GridItems.Grid.SteppedRows;

namespace Tests.Framework.GridItems;

public class ItemsGridSteppedRowsTests
{
    [TestCase(7, "4 3")]
    [TestCase(8, "4 4")]
    [TestCase(3, "3")]
    public void ItemsStandInCentredRowsInsideTheGrid(int count, string expectedRows)
    {
        var size = new Vector2(10, 6);
        var root = new Vector2(5, -2);
        var grid = new ItemsGridSteppedRows(new ItemsGridSteppedRowsArgs(count, size, root, new RangeInteger(3, 4), new RangeInteger(1, 3), 0.5f, 1));
        var cells = grid.GetCells();

        var rows = cells.GroupBy(cell => cell.Y).OrderByDescending(row => row.Key).ToArray();
        Assert.That(string.Join(" ", rows.Select(row => row.Count())), Is.EqualTo(expectedRows), "from the top");
        foreach (var row in rows)
            Assert.That(row.Average(cell => cell.X), Is.EqualTo(root.X).Within(1e-4));
        Assert.That(cells.All(cell => Vector2.Abs(cell - root) is var way && way.X + grid.CellSize.X / 2 <= size.X / 2 + 1e-3 && way.Y + grid.CellSize.Y / 2 <= size.Y / 2 + 1e-3));
    }

    [Test]
    public void SettingsThatDontFitAreRefused() => Assert.Throws<ArgumentException>(() =>
        _ = new ItemsGridSteppedRows(new ItemsGridSteppedRowsArgs(2, Vector2.One, Vector2.Zero, new RangeInteger(3, 4), new RangeInteger(3, 3), 0.5f, 1)));
}
