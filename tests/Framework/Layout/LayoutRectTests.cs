using Quarn.Controls.Layout;

namespace Tests.Framework.Layout;

public class LayoutRectTests
{
    // A parent of 100 × 60 units with its middle at (10, 20); a reference pixel takes 0.5 units.
    private sealed class Parent : ILayoutRect
    {
        public Vector2 Size => new(200, 120);

        public LayoutRectInfo GetRectInfo() =>
            new(new Vector3(10, 20, 0), Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ, new Vector2(100, 60), new Vector2(0.5f));

        public LayoutRectInfo GetVisibleRectInfo() => GetRectInfo();
    }

    [SetUp]
    public void Reset() => World.Reset();

    [TestCase(0, 0, 1, 1, 40, 0, 100, 10, TestName = "Stretched")]
    [TestCase(0, 0, 0, 0, 40, 30, 20, -25, TestName = "At the left edge")]
    [TestCase(1, 0, 1, 0, 40, -30, 20, 45, TestName = "At the right edge")]
    [TestCase(0.2f, 0, 0.8f, 0, 40, 0, 68, 10, TestName = "Partly stretched")]
    public void AnchorsSetWidthAndPlace(float minX, float minY, float maxX, float maxY, float width, float beside, float expectedWidth, float expectedX)
    {
        var rect = new SceneObject("Rect").Add<LayoutRect>();
        Members.Of(typeof(LayoutRect))["alignMin"].Set(rect, new Vector2(minX, minY));
        Members.Of(typeof(LayoutRect))["alignMax"].Set(rect, new Vector2(maxX, maxY));
        rect.Size = new Vector2(width, 20);
        rect.AlignPosition = new Vector3(beside, 0, 0);

        rect.BuildLayout(new Parent(), new BuildLayoutArgs(new Vector2(100, 60), 0.5f, 50));

        Assert.That(rect.GetRectInfo().Size.X, Is.EqualTo(expectedWidth).Within(1e-3));
        Assert.That(rect.Object.Position.X, Is.EqualTo(expectedX).Within(1e-3));
    }
}
