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
}
