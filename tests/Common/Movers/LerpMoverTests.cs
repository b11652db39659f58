using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;

namespace Tests.Game.Common;

public class LerpMoverTests
{
    private readonly List<string> _heard = [];

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        _heard.Clear();
    }

    [Test]
    public void AnObjectFollowsItsTargetUntilItIsReleased()
    {
        var toy = new SceneObject("Toy");
        var joint = LerpMover.AddJoint(new LerpClientTransform(toy));
        joint.onEqual += () => _heard.Add("there");
        joint.onFinish += () => _heard.Add("released");
        joint.SetTargetPosition(Vector3.UnitX);

        World.Frame(1 / 60f);
        Assert.That(toy.Position.X, Is.EqualTo(1 / 6f).Within(1e-5f));
        World.Frames(100);
        Assert.That(toy.Position, Is.EqualTo(Vector3.UnitX));
        joint.SetTargetPosition(Vector3.Zero);
        joint.Remove();
        World.Frame(0.1f);
        Assert.That((toy.Position, joint.isFinish), Is.EqualTo((Vector3.Zero, true)));
        Assert.That(_heard, Is.EqualTo(new[] { "there", "released" }));
    }

    [Test]
    public void OneClientFollowsOneTarget()
    {
        var toy = new LerpClientTransform(new SceneObject("Toy"));
        var old = LerpMover.AddJoint(toy, new LerpClient<Vector3>(Vector3.One));
        old.onFinish += () => _heard.Add("old");
        LerpMover.AddJoint(toy, new LerpClient<Vector3>(Vector3.UnitY));
        World.Frame(0.1f);

        Assert.That((toy.lerpPosition, old.isFinish, _heard.Count), Is.EqualTo((Vector3.UnitY, false, 0)));
    }

    [Test]
    public void ABodyTurnsToItsTargetAndRestsThere()
    {
        var toy = new SceneObject("Toy");
        toy.Add<Collider>().Size = Vector3.One;
        var body = toy.Add<Body>();
        body.Gravity = false;
        LerpMover.AddJoint(new LerpClientAgularVelocityRigidbody(body), new LerpClient<Quaternion>(Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 3)));
        float most = 0;
        for (int i = 0; i < 100; i++)
        {
            World.Frame();
            most = MathF.Max(most, toy.Angles.Z);
        }
        Assert.That((toy.Angles.Z, most), Is.EqualTo((60f, 60f)).Within(6));
    }

    [Test]
    public void ADestroyedClientEndsItsJoint()
    {
        var toy = new SceneObject("Toy");
        var joint = LerpMover.AddJoint(new LerpClientTransform(toy), new LerpClient<Vector3>(Vector3.One));
        toy.Destroy();
        World.Frames(2);

        Assert.That((joint.isFinish, World.Errors.Count), Is.EqualTo((true, 0)));
    }

    [Test]
    public void ABodyIsCarriedByItsSpeed()
    {
        var ball = new Ball();
        var joint = LerpMover.AddJoint(ball, new LerpClient<Vector3>(new Vector3(0.1f, 0, 0)));
        World.Frame(0.02f);
        Assert.That(ball.lerpVelocity.X, Is.EqualTo(2).Within(1e-4f), "a fifth of the way in a fiftieth of a second, twice as fast");
        joint.SetTargetPosition(new Vector3(100, 0, 0));
        World.Frame(0.02f);
        Assert.That(ball.lerpVelocity.X, Is.EqualTo(20).Within(1e-4f));

        joint.Terminate();
        Assert.That(ball.lerpVelocity.X, Is.EqualTo(5).Within(1e-4f));
        joint.Terminate(TerminateFlags.ResetInertia);
        Assert.That(ball.lerpVelocity, Is.EqualTo(Vector3.Zero));
    }

    private class Ball : ILerpClientVelocity
    {
        public Vector3 lerpPosition => Vector3.Zero;

        public Vector3 lerpVelocity { get; set; }

        public void OnTerminateJoint() { }

        public void OnRemoveJoint() { }
    }
}
