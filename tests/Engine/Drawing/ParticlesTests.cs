namespace Tests.Engine.Drawing;

public class ParticlesTests
{
    [TestCase(0, 0, TestName = "While time stands still")]
    [TestCase(0.5f, 1, TestName = "After a delay that ends with a frame")]
    public void ABurstComesOnce(float delay, float timeScale)
    {
        World.Reset();
        var sparks = new SceneObject("Sparks").Add<Particles>();
        (sparks.Burst, sparks.Rate, sparks.Delay, sparks.Source) = (1, 0, delay, new Vector2(5));
        (sparks.Life, sparks.Speed) = (new Vector2(9), Vector2.Zero);
        Clock.Scale = timeScale;

        for (int i = 0; i < 4; i++)
            Host.Advance(0.25f);

        Assert.That(sparks.IsPlaying);
        // Two would stand apart.
        Assert.That(sparks.Extent.Width, Is.Zero);
    }
}
