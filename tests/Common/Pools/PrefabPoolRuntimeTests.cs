using CoreUtils.Core.Collections;

namespace Tests.Common.Pools;

public class PrefabPoolRuntimeTests
{
    private sealed class Life : IPrefabsPoolCreateListener, IPrefabsPoolSpawnListener, IPrefabsPoolDieListener
    {
        public string Told { get; private set; } = "";

        public void OnCreate(object sender, PrefabsPoolEventArgs e) => Told += "create ";

        public void OnSpawn(object sender, PrefabsPoolEventArgs e) => Told += "spawn ";

        public void OnDie(object sender, PrefabsPoolEventArgs e) => Told += "die ";
    }

    [Test]
    public void AReturnedCopyGoesOutAgainAndOnlyOnce()
    {
        World.Reset();
        var pool = new PrefabPoolRuntime<Life>(new SceneObject("Leaf"), null) { userDataFactory = new UserDataFactoryDefault<Life>() };

        var item = pool.Spawn();
        pool.Return(item);
        Assert.That(pool.Spawn(), Is.SameAs(item));
        pool.Return(item);
        pool.Return(item);

        Assert.That(item.userData.Told, Is.EqualTo("create spawn die spawn die "));
        Assert.That(World.Errors, Has.Count.EqualTo(2));
        Assert.That(pool.Spawn(), Is.SameAs(item));
        Assert.That(pool.Spawn(), Is.Not.SameAs(item), "it was not put back twice");
    }
}
