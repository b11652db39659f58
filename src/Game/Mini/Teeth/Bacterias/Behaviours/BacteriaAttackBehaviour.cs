using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Hurls itself at the nearest tooth.</summary>
public sealed class BacteriaAttackBehaviour : BacteriaBehaviour
{
    [FromScene] public float attackDuration = 1;
    [FromScene] public bool immortal;
    [FromScene] public Drawable[] targets = [];

    public override void Terminate()
    {
        base.Terminate();
        _bacteria.SetImmortal(false);
    }

    protected override AsyncState Run()
    {
        _bacteria.SetImmortal(immortal);
        var target = TargetsSelectHelper.SelectTarget(targets, _bacteriaTransform.Position);
        return Chain()
            .AddTween(() => Tween.Move(_bacteriaTransform, target, attackDuration).By(Ease.InCubic))
            .AddAction(() => _bacteria.SetImmortal(false));
    }
}
