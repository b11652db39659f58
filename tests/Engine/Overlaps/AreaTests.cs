namespace Tests.Touching;

public class AreaTests
{
    private static readonly List<string> s_heard = [];

    [SetUp]
    public void Reset()
    {
        World.Reset();
        Contacts.Reset();
        s_heard.Clear();
    }

    // A parent that is turned by 90 degrees, twice as large and moved by 10.
    [TestCase("round", 0, 0.9f, true)]
    [TestCase("round", 0.8f, 0.8f, false)]
    [TestCase("box", 1.8f, 0.8f, true, Description = "rounded beyond its corner")]
    [TestCase("box", 2.2f, 1.2f, false)]
    [TestCase("capsule", 1.2f, 0.1f, true)]
    [TestCase("capsule", 0, 0.3f, false)]
    [TestCase("horseshoe", 0.5f, 1, true)]
    [TestCase("horseshoe", 1.5f, 1.5f, false, Description = "between the arms")]
    public void ShapesFollowTheirObject(string shape, float x, float y, bool isInside)
    {
        var parent = new SceneObject("Parent") { LocalPosition = new Vector3(10, 0, 0), LocalAngles = new Vector3(0, 0, 90), LocalScale = new Vector3(2) };
        var area = new SceneObject("It", parent).Add<Area>();
        switch (shape)
        {
            case "round":
                area.Radius = 1;
                break;
            case "box":
                (area.Size, area.Radius) = (new Vector2(3, 1), 0.5f);
                break;
            case "capsule":
                (area.Points, area.Radius) = ([new Vector2(-1, 0), new Vector2(1, 0)], 0.25f);
                break;
            case "horseshoe":
                area.Points = [new(0, 0), new(3, 0), new(3, 2), new(2, 2), new(2, 1), new(1, 1), new(1, 2), new(0, 2)];
                break;
        }
        Assert.That(area.Contains(Vector3.Transform(new Vector3(x, y, 0), parent.ToWorld)), Is.EqualTo(isInside));

        parent.Active = false;
        Assert.That(area.Contains(Vector3.Transform(new Vector3(x, y, 0), parent.ToWorld)), Is.False, "switched off");
    }

    [Test]
    public void ContactsComeFromPlacesAloneAndNeverFromSwitchingOff()
    {
        var worm = Make("Worm", 0);
        var apple = Make("Apple", 5);
        Look("far apart");
        apple.Position = new Vector3(1, 0, 0);
        Look("Worm+Apple Apple+Worm", "put there without any motion");
        Look("still there");
        apple.Position = new Vector3(-20, 0, 0);
        Look("Worm-Apple Apple-Worm");
        apple.Position = Vector3.Zero;
        Look("Worm+Apple Apple+Worm");
        apple.Active = false;
        Look("nobody hears of a partner that is switched off");
        apple.Active = true;
        Look("Worm+Apple Apple+Worm");
        worm.Destroy();
        SceneObject.Bury();
        Look("nor of a destroyed one");
    }

    private static void Look(string heard, string why = "")
    {
        s_heard.Clear();
        Contacts.Look();
        Assert.That(string.Join(" ", s_heard), Is.EqualTo(heard.Contains('+') || heard.Contains('-') ? heard : ""), why + heard);
    }

    private static SceneObject Make(string name, float x)
    {
        var it = new SceneObject(name) { Position = new Vector3(x, 0, 0) };
        it.Add<Area>().Radius = 1;
        it.Add<Feeler>();
        return it;
    }

    private sealed class Feeler : Component, IContacts
    {
        public void OnContact(in Contact contact) => s_heard.Add($"{Object.Name}+{contact.Other.Object.Name}");

        public void OnContactEnded(in Contact contact) => s_heard.Add($"{Object.Name}-{contact.Other.Object.Name}");
    }
}
