namespace Tests.Engine.Objects;

public class SceneObjectTests
{
    private static readonly List<string> s_calls = [];

    [SetUp]
    public void Reset()
    {
        s_calls.Clear();
        Callbacks.Reset();
        Tree.Reset();
        SceneObject.Reset();
    }

    [Test]
    public void CallbacksComeInOrderAndOnlyWhenActive()
    {
        var parent = new SceneObject("Parent") { Active = false };
        parent.Add<Noisy>();
        new SceneObject("Child", parent).Add<Noisy>();
        Assert.That(s_calls, Is.Empty);

        parent.Active = true;
        Frame();
        parent.Children[0].Active = false;
        Frame();
        parent.Destroy();
        Assert.That(parent == null, "gone at once");
        Assert.That(parent!.Name, Is.EqualTo("Parent"), "members still work in this frame");
        SceneObject.Bury();

        Assert.That(string.Join(" ", s_calls), Is.EqualTo(
            "Parent.created Child.created Parent.enabled Child.enabled Parent.started Child.started Parent.frame Child.frame "
            + "Child.disabled Parent.frame Parent.disabled Parent.destroyed Child.destroyed"));
        Assert.Throws<GoneException>(() => parent.LocalPosition = Vector3.One);
    }

    [Test]
    public void AnObjectThatWasNeverActiveIsNotDestroyedAloudButEndsWhatItOwns()
    {
        var sleeper = new SceneObject("Sleeper") { Active = false };
        sleeper.Add<Noisy>();
        sleeper.Own(new Handle("first"));
        sleeper.Own(new Handle("second"));

        sleeper.Destroy();
        SceneObject.Bury();

        Assert.That(s_calls, Is.EqualTo(new[] { "second", "first" }));
    }

    [Test]
    public void AFailingComponentStopsNobody()
    {
        var errors = new List<string>();
        Log.Failed += errors.Add;
        new SceneObject("Bad").Add<Failing>();
        new SceneObject("Good").Add<Noisy>();

        Frame();
        Frame();

        Assert.That(errors, Has.Count.EqualTo(2), "called again in the next frame");
        Assert.That(s_calls.Count(call => call == "Good.frame"), Is.EqualTo(2));
        Log.Reset();
    }

    [Test]
    public void ACopyHasItsOwnReferencesAndLists()
    {
        var original = new SceneObject("Toy") { LocalPosition = new(1, 2, 3) };
        var wheel = new SceneObject("Wheel", original).Add<Noisy>();
        var outside = new SceneObject("Outside").Add<Noisy>();
        var holder = original.Add<Holder>();
        holder.Parts = [wheel, outside];

        var copy = SceneObject.Copy(holder);

        Assert.That(copy.Object.LocalPosition, Is.EqualTo(new Vector3(1, 2, 3)));
        Assert.That(copy.Parts[0], Is.SameAs(copy.Object.Children[0].Get<Noisy>()));
        Assert.That(copy.Parts[1], Is.SameAs(outside));
        Assert.That(copy.Parts, Is.Not.SameAs(holder.Parts));
    }

    [Test]
    public void PlacesFollowTheParentAndSurviveAMove()
    {
        var ship = new SceneObject("Ship") { Position = new(10, 0, 0), Angles = new(0, 0, 90), LocalScale = new(2) };
        var sailor = new SceneObject("Sailor", ship) { LocalPosition = new(1, 0, 0) };
        Assert.That(Vector3.Distance(sailor.Position, new(10, 2, 0)), Is.LessThan(1e-4));

        ship.Position = Vector3.Zero;
        Assert.That(Vector3.Distance(sailor.Position, new(0, 2, 0)), Is.LessThan(1e-4));

        sailor.MoveTo(null);
        Assert.That(Vector3.Distance(sailor.Position, new(0, 2, 0)), Is.LessThan(1e-4));
        Assert.That(sailor.Angles.Z, Is.EqualTo(90).Within(0.01));
        Assert.That(sailor.LocalScale.X, Is.EqualTo(2).Within(1e-4));
        Assert.Throws<InvalidOperationException>(() => ship.MoveTo(new SceneObject("Below", ship)));
    }

    [TestCase(30, 40, 50)]
    [TestCase(350, 200, 10)]
    [TestCase(90, 30, 0)]
    public void AnglesComeBack(float x, float y, float z)
    {
        var angles = new SceneObject("Turned") { Angles = new(x, y, z) }.Angles;
        Assert.That(Vector3.Distance(angles, new(x, y, z)), Is.LessThan(0.05));
    }

    private static void Frame()
    {
        Clock.Advance(0.1f);
        Callbacks.Frames();
        SceneObject.Bury();
    }

    private sealed class Handle(string name) : IDisposable
    {
        public void Dispose() => s_calls.Add(name);
    }

    private sealed class Failing : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("broken");
    }

    private sealed class Holder : Component
    {
        [FromScene] public List<Noisy> Parts = [];
    }

    private sealed class Noisy : Component
    {
        protected override void OnCreated() => Say("created");

        protected override void OnEnabled() => Say("enabled");

        protected override void OnStarted() => Say("started");

        protected override void OnFrame() => Say("frame");

        protected override void OnDisabled() => Say("disabled");

        protected override void OnDestroyed() => Say("destroyed");

        private void Say(string what) => s_calls.Add($"{Object.Name}.{what}");
    }
}
