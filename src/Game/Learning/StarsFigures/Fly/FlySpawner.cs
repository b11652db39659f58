namespace RodIroze.Games.StarsFigures.Fly;

public sealed class FlySpawner : SpawnerBase<FlySpawnArgs>
{
    [FromScene] private FlyPathes _flyPathes;
    [FromScene] private FlyFactory _flyFactory;

    public override void Spawn(FlySpawnArgs args) => _flyFactory.Instantiate(
        new FlyCreateArgs(args.MoveVelocity.Random(), args.VelocityBoost, args.ContactsLimit, args.ContactsTimeout, _flyPathes.Dequeue()!));
}
