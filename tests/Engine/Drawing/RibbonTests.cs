namespace Tests.Engine.Drawing;

public class RibbonTests
{
    private const string Red = "#FF0000", White = "#FFFFFF";

    [TestCase(true)]
    [TestCase(false)]
    public void ALineKeepsItsWidthRoundCornersAndFadesWithinAPixel(bool flat)
    {
        var view = new View();
        if (!flat)
            (view.Camera.Flat, view.Camera.Object.Position) = (false, new Vector3(0, 0, -1 / MathF.Tan(view.Camera.Angle * MathF.PI / 360)));
        var line = new SceneObject("Line") { Position = new Vector3(-0.5f, 0, 0) }.Add<Line>();
        (line.Points, line.Width, line.Color) = ([new(0, -0.5f, 0), new(0, 0.5f, 0), new(0, 0.5f, 0), new(1, 0.5f, 0)], 0.2f, Color.Parse(Red));

        view.Draw();
        var across = Enumerable.Range(0, 100).Select(i => view.At(i / 100f - 0.995f, 0)).ToList();

        Assert.That(across.Count(color => color == Red), Is.InRange(18, 20));
        Assert.That(across.Count(color => color is not (Red or White)), Is.LessThanOrEqualTo(2));
        Assert.That((view.At(-0.56f, 0.56f), view.At(0.2f, 0.5f), view.At(0.58f, 0.5f), view.At(0.58f, 0.58f)), Is.EqualTo((Red, Red, Red, White)), "corner, second leg, its round end, and beside that");
    }

    [Test]
    public void ATrailFollowsItsObjectAndFades()
    {
        World.Reset();
        var finger = new SceneObject("Finger");
        var trail = finger.Add<Trail>();
        trail.Seconds = 0.2f;
        finger.Position = new Vector3(5, 0, 0);
        World.Frame();
        Assert.That(trail.Points, Is.EqualTo(new[] { finger.Position }), "it begins where the first frame finds it");

        for (int i = 1; i <= 20; i++)
        {
            finger.Position = new Vector3(5 + i, 0, 0);
            World.Frame();
        }
        Assert.That((trail.Points[^1].X, trail.Points.Count), Is.EqualTo((25f, 11)).Or.EqualTo((25f, 10)), "the way of the last 0.2 s");
    }
}
