using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Hurls itself somewhere.</summary>
public abstract class BacteriaAttack : BacteriaBehaviour
{
    [FromScene] public float attackDuration = 1;

    /// <summary>On its way.</summary>
    [FromScene] public bool immortal;

    public override void Terminate()
    {
        base.Terminate();
        _bacteria.SetImmortal(false);
    }

    protected abstract Vector3 Aim();

    protected override AsyncState Run()
    {
        _bacteria.SetImmortal(immortal);
        var target = Aim();
        return Chain()
            .AddTween(() => Tween.Move(_bacteriaTransform, target, attackDuration).By(Ease.InCubic))
            .AddAction(() => _bacteria.SetImmortal(false));
    }
}
