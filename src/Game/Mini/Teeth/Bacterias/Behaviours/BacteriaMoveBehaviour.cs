using MiniGames.Core;
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Moves by an offset. Clones are told which way.</summary>
public sealed class BacteriaMoveBehaviour : BacteriaBehaviour, IEventListener<CloneArgs>
{
    /// <summary>Also how far.</summary>
    [FromScene] public bool useMasterOffset;
    [FromScene] public float offset;
    [FromScene] public float duration = 0.5f;
    [FromScene] public bool immortal;
    [FromScene] public Vector3 offsetDirection = Vector3.UnitY;
    [FromScene] public Vector3 moveDirection;

    public void ReportEvent(CloneArgs args)
    {
        (offsetDirection, moveDirection) = (args.offsetDirection, args.moveDirection);
        if (useMasterOffset)
            offset = args.cloneOffset;
    }

    public override void Terminate()
    {
        base.Terminate();
        _bacteria.SetImmortal(false);
    }

    protected override AsyncState Run()
    {
        _bacteria.SetImmortal(immortal);
        return Chain()
            .AddTween(() => Tween.Move(_bacteriaTransform, _bacteriaTransform.Position + Calc.Normal(offsetDirection) * offset + moveDirection, duration))
            .AddAction(() => _bacteria.SetImmortal(false));
    }
}
