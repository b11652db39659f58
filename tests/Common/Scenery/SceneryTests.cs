using Quarn.Fx.Sprites;

namespace Tests.Common;

public class SceneryTests
{
    private DataFolder _files;

    [SetUp]
    public void SetUp() => _files = new DataFolder();

    [TearDown]
    public void TearDown() => _files.Dispose();

    [TestCase(1, 9.5f, 0.5f, Description = "comes back at the start")]
    [TestCase(-1, 9.5f, 8.5f)]
    [TestCase(-1, 0.5f, 0, Description = "waits at the start")]
    public void SceneryPassesBetweenItsMarks(float velocity, float from, float to)
    {
        _files.Load($$"""
            objects:
              Start:
              Finish: { at: [10, 0] }
              Hills:
                BackgroundHorizontalScroll: { startPosition: Start, finishPosition: Finish, itemsRoot: Hills, worldVelocity: {{velocity}} }
                objects: { Hill: { at: [{{from}}, 3], Picture } }
            """);

        World.Frames(50);

        var place = Scenes.Find<Picture>()!.Object.Position;
        Assert.That((place.X, place.Y), Is.EqualTo((to, 3)).Within(0.01f));
    }

    [TestCase(-25, 5)]
    [TestCase(25, 5)]
    [TestCase(10, 10)]
    public void AFieldWithoutEndIsMovedWithinItself(float offset, float normal)
    {
        _files.Load("""
            objects:
              Start:
              Finish: { at: [10, 10] }
              Field: { Meadow: { startPosition: Start, finishPosition: Finish, itemsRoot: Field }, objects: { Flower: { at: [2, 3], Picture } } }
            """);
        var field = Scenes.Find<Meadow>()!;

        field.WorldOffset = new Vector2(offset, 0);
        field.UpdateScroll();

        var place = Scenes.Find<Picture>()!.Object.Position;
        Assert.That(field.WorldOffset.X, Is.EqualTo(normal));
        Assert.That((place.X, place.Y), Is.EqualTo(((2 + normal) % 10, 3)).Within(0.01f));
    }

    [Test]
    public void FurPointsBackAfterAMoveAndComesToRest()
    {
        _files.Load("""
            objects: { Cat: { QuarnFur: { listenBone: Cat }, Model } }
            """);
        var cat = Scenes.Find<Model>()!;

        cat.Object.Position = new Vector3(0.1f, 0, 0);
        World.Frames(5);
        Assert.That(cat.OwnMaterial.Get<Vector4>("_ForceGlobal").X, Is.Negative);
        World.Frames(20);
        Assert.That(cat.OwnMaterial.Get<Vector4>("_ForceGlobal").X, Is.Zero);
    }

    public sealed class Meadow : BackgroundScrollOffset<Picture>;
}
