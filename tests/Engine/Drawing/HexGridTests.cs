namespace Tests.Engine.Drawing;

public class HexGridTests
{
    [Test]
    public void AllSixNeighboursStandEquallyFarAway()
    {
        World.Reset();
        var grid = new SceneObject("Map") { Position = new Vector3(5, 0, 0), Angles = new Vector3(0, 0, 30) }.Add<HexGrid>();
        grid.Size = 3;
        (int, int)[] around = [(1, 0), (0, 1), (-1, 1), (-1, 0), (0, -1), (1, -1)];

        foreach (var (column, row) in new[] { (0, 0), (2, 3) })
            foreach (var (right, up) in around)
                Assert.That(Vector3.Distance(grid.ToWorld(column, row), grid.ToWorld(column + right, row + up)), Is.EqualTo(3).Within(0.001f));
        Assert.That(grid.ToWorld(0, 0), Is.EqualTo(grid.Object.Position));
    }
}
