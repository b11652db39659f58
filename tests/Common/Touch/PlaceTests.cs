using QuarnGeometry.Core.Frustum;
using QuarnGeometry.Core.Frustum.Bsp;
using Utils.Motions.Core.DragDrop.Snapping;

namespace Tests.Common.Touching;

public class PlaceTests
{
    [Test]
    public void APileHasNoGaps()
    {
        string?[] items = new string?[3];
        var pile = new EntriesFixedStack<string>(items);
        pile.Add("a");
        pile.Add("b");
        pile.AddFirst("c");
        Assert.That(items, Is.EqualTo(new[] { "c", "a", "b" }));
        Assert.That((pile.CanPush("d"), pile.CanPush("a")), Is.EqualTo((false, true)));
        pile.Add("d");
        pile.AddFirst("d");
        pile.Add("c");
        Assert.That(items, Is.EqualTo(new[] { "a", "b", "c" }), "to the top, and nothing of what didn't fit");
        pile.Remove("a");
        Assert.That(items, Is.EqualTo(new[] { "b", "c", null }));
    }

    [Test]
    public void TheTreeFindsWhatACameraSeesLikeALookAtEachThing()
    {
        World.Reset();
        Dice.Seed = 3;
        var camera = new SceneObject("Eye") { Position = new Vector3(10, 5, -60), Angles = new Vector3(5, 20, 0) }.Add<Camera>();
        camera.Flat = false;
        var tree = new DynamicBspTree<Thing>();
        var things = Enumerable.Range(0, 400).Select(_ => new Thing { bounds = Anywhere() }).ToList();
        tree.InsertOrUpdateRange(things);
        foreach (var thing in things.Take(200))
            thing.bounds = Anywhere();
        tree.UpdateItems();
        tree.Remove(things[0]);

        var frustum = new FrustumWorldPlanes();
        frustum.FromCamera(camera);
        var found = new List<Thing>();
        tree.Search(frustum, found);
        Assert.That(found, Is.EquivalentTo(things.Skip(1).Where(thing => frustum.IsVisible(thing.bounds))));
        Assert.That(found, Has.Count.InRange(5, 200));
        tree.GetAll(found);
        Assert.That(found, Has.Count.EqualTo(399));
    }

    // Some lie outside the tree's box.
    private static Bounds Anywhere() => new(new Vector3(Dice.Float(-700, 700), Dice.Float(-700, 700), Dice.Float(-700, 700)), new Vector3(Dice.Float(0, 60)));

    private sealed class Thing : IAabb
    {
        public Bounds bounds { get; set; }
    }
}
