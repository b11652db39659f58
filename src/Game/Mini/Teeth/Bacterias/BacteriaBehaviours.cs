using MiniGames.Core;
using Quarn.Core.Collections;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Something that a bacterium does.</summary>
public abstract class BacteriaBehaviour : AsyncBehaviour
{
    protected Bacteria _bacteria { get; private set; }

    public void Inject(Bacteria bacteria) => _bacteria = bacteria;

    public override void Terminate() => Tween.Kill(_bacteria.Object);
}

/// <summary>Moves by an offset.</summary>
public sealed class BacteriaMoveBehaviour : BacteriaBehaviour
{
    [FromScene] public float offset;
    [FromScene] public float duration = 0.5f;
    [FromScene] public bool immortal;
    [FromScene] public Vector3 offsetDirection = Vector3.UnitY;

    protected override AsyncState Run()
    {
        _bacteria.SetImmortal(immortal);
        return Planner.Chain(Object)
            .AddTween(() => Tween.Move(_bacteria.Object, _bacteria.Object.Position + Vector3.Normalize(offsetDirection) * offset, duration))
            .AddAction(() => _bacteria.SetImmortal(false));
    }
}

/// <summary>Flies along one of the ways.</summary>
public sealed class BacteriaPathBehaviour : BacteriaBehaviour
{
    [FromScene] public BacteriaPathPool pathPool;

    protected override AsyncState Run()
    {
        var path = pathPool.Query();
        return Planner.Chain(Object).AddTween(() => Tween.Path(_bacteria.Object, path.points, path.duration).By(Ease.InOutSine));
    }
}

/// <summary>It is dazed by the hit.</summary>
public sealed class BacteriaHitBehaviour : BacteriaBehaviour
{
    [FromScene] public float timeout = 0.2f;

    protected override AsyncState Run()
    {
        _bacteria.SetImmortal(true);
        _bacteria.ShowBrushed(true);
        return Planner.Chain(Object).AddTween(() => Tween.Punch(_bacteria.Object, Pose.Scale, new Vector3(0.25f, -0.2f, 0), timeout));
    }
}

/// <summary>A bubble closes around it, and carries it off.</summary>
public sealed class BacteriaKilledBehaviour : BacteriaBehaviour
{
    [FromScene] public AudioModel? killedSound;
    [Inject] private ISoundController _soundController;

    protected override AsyncState Run() => Planner.Chain(Object).AddAction(() =>
    {
        _soundController.Play(killedSound);
        _bacteria.bubble.Active = true;
    });
}

/// <summary>Little ones hop out of it.</summary>
public sealed class BacteriaCloneBehaviour : BacteriaBehaviour
{
    [FromScene] public BacteriasPools pools;
    [FromScene] public int count = 2;
    [FromScene] public BacteriasSpawner bacteriasSpawner;

    protected override AsyncState Run() => Planner.Chain(Object).AddAction(() =>
    {
        for (int i = 0; i < count; i++)
            if (bacteriasSpawner.SpawnAndRun(pools.QueryPool()) is { } clone)
                clone.Object.Position = _bacteria.Object.Position;
    });
}

/// <summary>A way through the mouth.</summary>
public sealed class BacteriaPath : Component
{
    [FromScene] public Vector3[] points = [];
    [FromScene] public float duration = 3;
}

/// <summary>None comes again before all have been flown.</summary>
public sealed class BacteriaPathPool : Component
{
    private RandomQueue<BacteriaPath>? _queue;

    [FromScene] public BacteriaPath[] items = [];

    public BacteriaPath Query() => (_queue ??= new RandomQueue<BacteriaPath>(items)).Dequeue();
}
