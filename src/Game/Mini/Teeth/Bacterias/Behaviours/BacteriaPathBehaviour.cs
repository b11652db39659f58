using Quarn.Core;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Flies along one of the ways and turns somersaults.</summary>
public sealed class BacteriaPathBehaviour : BacteriaBehaviour
{
    [FromScene] public BacteriaPathPool pathPool;

    /// <summary>Turns a second.</summary>
    [FromScene] public RangeFloat rotationFrequency = new(1, 2);

    /// <summary>It ends upright, as it began.</summary>
    [FromScene] public bool snapRotation = true;
    [FromScene] public AudioModel[] startSound = [];

    protected override AsyncState Run()
    {
        Play(startSound);
        var path = pathPool.Query();
        float turns = path.duration * rotationFrequency.Random();
        var angles = _bacteriaTransform.LocalAngles + new Vector3(0, 0, 360 * (snapRotation ? MathF.Round(turns) : turns));
        return Chain().AddTween(() => Tween.Line()
            .With(Tween.Path(_bacteriaTransform, path.points, path.duration).By(Ease.InOutSine))
            .With(Tween.Turn(_bacteriaTransform, angles, path.duration, local: true, shortest: false)));
    }
}

/// <summary>A way through the mouth.</summary>
public sealed class BacteriaPath : Component
{
    [FromScene] public Vector3[] points = [];
    [FromScene] public float duration = 3;
}

public sealed class BacteriaPathPool : ShuffledRollPool<BacteriaPath>;
