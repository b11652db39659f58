namespace Tests.Common;

public class HighlightTests
{
    [Test]
    public void TheGlowForgetsWhatHasGone()
    {
        using var files = new DataFolder().With("dot.svg", "<svg xmlns='http://www.w3.org/2000/svg'><rect id='white' width='70' height='70'/></svg>");
        files.Load("""
            objects:
              Camera: { at: [0, 0, -10], tag: MainCamera, Camera: { halfHeight: 5 } }
              Cake: { Highlight: , objects: { Cherry: { Picture: { sprite: dot/white } }, Cream: { Picture: { sprite: dot/white } } } }
            """);
        World.Frames(3);
        Sight.Find("Cake/Cherry")!.Destroy();
        World.Frames(10);

        Assert.That(World.Errors, Is.Empty);
    }
}
