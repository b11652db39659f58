namespace Tests.Engine.Bodies;

public class BodyTests
{
    [Test]
    public void ABodyFliesFallsAndTurnsByItself()
    {
        World.Reset();
        var ball = new SceneObject("Ball").Add<Body>();
        (ball.Velocity, ball.Spin, ball.Frozen, ball.SpinDrag) = (new Vector3(2, 5, 3), new Vector3(0, 0, MathF.PI / 2), Axes.MoveZ, 0);
        var held = new SceneObject("Held").Add<Body>();
        (held.Velocity, held.Kinematic) = (Vector3.One, true);

        World.Frames(50);

        Assert.That(ball.Object.Position, Is.EqualTo(new Vector3(2, 0, 0)).Using<Vector3>((a, b) => Vector3.Distance(a, b) < 0.3f), "thrown up, after a second it is back");
        Assert.That(ball.Object.Angles.Z, Is.EqualTo(90).Within(0.1));
        Assert.That(held.Object.Position, Is.EqualTo(Vector3.Zero));

        (ball.Velocity, ball.Gravity, ball.Mass) = (Vector3.Zero, false, 2);
        ball.Push(new Vector3(100, 0, 0));
        World.Frames(2);
        Assert.That(ball.Velocity.X, Is.EqualTo(1).Within(0.01), "one step's push");

        (ball.Velocity, ball.Drag) = (new Vector3(10, 0, 0), 1);
        World.Frames(50);
        Assert.That(ball.Velocity.X, Is.EqualTo(3.64).Within(0.1), "a fiftieth less in each step");
    }

    [TestCase(true, TestName = "What is lifted while it falls asleep comes down, and so does what stood on it")]
    [TestCase(false, TestName = "What stood on a thing that lets all through comes down, even while it falls asleep")]
    public void NothingFallsAsleepInTheAir(bool lift)
    {
        World.Reset();
        new SceneObject("Floor").Add<Collider>().Size = new Vector3(1000, 1, 10);
        var boxes = Enumerable.Range(0, 60).Select(i => Box(new Vector3(i * 4, 1, 0))).ToArray();
        var hats = boxes.Select(box => Box(box.Object.Position + Vector3.UnitY)).ToArray();

        // Each a frame later than the one before: some of them in the very frame in which it comes to rest.
        foreach (var box in boxes)
        {
            World.Frame();
            if (lift)
                box.Object.Position += new Vector3(2, 3, 0);
            else
                (box.Collides, box.Gravity) = (false, false);
        }
        World.Frames(150);

        Assert.That(boxes.Concat(hats).Select(box => box.Object.Position.Y), Is.All.EqualTo(1).Within(0.1));
    }

    private static Body Box(Vector3 place)
    {
        var box = new SceneObject("Box") { Position = place };
        box.Add<Collider>().Size = Vector3.One;
        return box.Add<Body>();
    }
}
