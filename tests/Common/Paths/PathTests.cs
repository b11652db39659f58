using Quarn.Core.Asyncs;
using RodIroze.Games.StarsFigures;

namespace Tests.Game.Common;

public class PathTests
{
    [Test]
    public void AMoverFacesItsWayAndIsHalfwayAtTheMiddlePoint()
    {
        using var files = new DataFolder();
        files.Load("""
            objects:
              Ways: { Pathes, QuarnSpline: { points: [[0, 0], [12, 0], [10, 0]] } }
              Bee: { scale: 3, PathMove: { lookAtDirection: true } }
            """);
        var bee = Scenes.Find<PathMove>()!;
        bee.SetPath(Scenes.Find<Pathes>()!.Dequeue()!);
        Assert.That((bee.Object.Position, bee.Object.LocalScale), Is.EqualTo((Vector3.Zero, Vector3.One)));

        bee.MoveTo(0.5f, 1).Forget();
        World.Frames(60);
        Assert.That(bee.Object.Position.X, Is.EqualTo(12).Within(1e-3f));

        bee.MoveTo(1, 1).Forget();
        World.Frames(60);
        Assert.That((bee.Object.Position.X, bee.Object.LocalScale.X), Is.EqualTo((10f, -1f)));
        Assert.That(World.Errors, Is.Empty);
    }

    [Test]
    public void ASpawnerBeginsAtOnceKeepsOneRhythmAndStops()
    {
        World.Reset();
        var rain = new SceneObject("Cloud").Add<Rain>();
        rain.StartSpawn();
        rain.StartSpawn();
        Assert.That(rain.Drops, Is.EqualTo(2));

        // Every one to two seconds.
        World.Frames(500);
        Assert.That(rain.Drops, Is.InRange(6, 12));

        int drops = rain.Drops;
        rain.StopSpawn();
        World.Frames(500);
        Assert.That(rain.Drops, Is.EqualTo(drops));
    }

    private sealed class Rain : SpawnerBase<object>
    {
        public int Drops { get; private set; }

        public override void Spawn(object args) => Drops++;
    }
}
