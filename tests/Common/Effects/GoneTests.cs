namespace Tests.Game.Common.Effects;

public class GoneTests
{
    // Each keeps a list of things that may be destroyed at any time.
    [TestCase("Lit", "{ LightSystem: , objects: { Gone: { Picture: { sprite: dot/white }, LightTarget: }, Lamp: { at: [0, 0, -5], Camera: { halfHeight: 5 }, LightSource: } } }")]
    [TestCase("Lamps", "{ LightSystem: , objects: { Thing: { Picture: { sprite: dot/white }, LightTarget: }, Gone: { at: [0, 0, -5], Camera: { halfHeight: 5 }, LightSource: } } }")]
    [TestCase("Row", "{ UIOrderParent: , objects: { Last: { UIOrderChild: { order: 3 } }, Gone: { UIOrderChild: { order: 1 } }, First: { UIOrderChild: { order: 2 } } } }")]
    public void WhatHasGoneIsForgotten(string name, string things)
    {
        using var files = new DataFolder();
        files.With("dot.svg", "<svg xmlns='http://www.w3.org/2000/svg'><rect id='white' width='70' height='70'/></svg>").Load($$"""
            objects:
              Camera: { at: [0, 0, -10], tag: MainCamera, Camera: { halfHeight: 5 } }
              {{name}}: {{things}}
            """);
        World.Frames(3);
        Sight.Find("Gone")!.Destroy();
        World.Frames(3);
        Assert.That(World.Errors, Is.Empty);
    }
}
