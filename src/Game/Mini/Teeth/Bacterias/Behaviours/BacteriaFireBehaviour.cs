using MiniGames.Core;
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Spits a pellet of jelly at a tooth, and is thrown back by it.</summary>
public sealed class BacteriaFireBehaviour : BacteriaBehaviour, IEventListener<SpawnPlace>
{
    /// <summary>Of the pellet's flight.</summary>
    [FromScene] public float duration = 0.2f;
    [FromScene] public float moveOffset = 0.05f, moveDuration = 0.1f, moveBackDuration = 1, jumpHeight = 0.01f;
    [FromScene] public bool randomTarget;
    [FromScene] public bool rotateBacteria = true;
    [FromScene] public Drawable[] targets = [];
    private BacteriaAmmo? _ammo;
    private Drawable[] _nearby = [];

    public void ReportEvent(SpawnPlace args) => _nearby = args.targets;

    public override void Terminate()
    {
        base.Terminate();
        // Or it would hang in the air.
        if (_ammo != null)
            _ammo.Stop();
        _ammo = null;
    }

    protected override AsyncState Run()
    {
        Vector3 scale = _bacteriaTransform.LocalScale, position = _bacteriaTransform.Position, angles = _bacteriaTransform.Angles;
        var teeth = _nearby.Length > 0 ? _nearby : targets;
        var target = randomTarget ? TargetsSelectHelper.SelectRandomTarget(teeth) : TargetsSelectHelper.SelectTarget(teeth, position);
        return Chain()
            .AddAction(() =>
            {
                Tween.Move(_bacteriaTransform, position + Calc.Normal(position - target) * moveOffset, moveDuration);
                if (rotateBacteria)
                    Tween.Turn(_bacteriaTransform, angles + new Vector3(0, 0, 360), moveDuration, shortest: false).By(Ease.Linear);
                Tween.Line().Then(Tween.Scale(_bacteriaTransform, scale * 0.9f, moveDuration / 2)).Then(Tween.Scale(_bacteriaTransform, scale, moveDuration / 2));
            })
            .AddFunc(() => (_ammo = _bacteria.fxPool.QueryAmmo()).Fly(position, target, jumpHeight, duration))
            .AddAction(() =>
            {
                _ammo = null;
                PlayFx(target);
                _bacteria.fxPool.DoDecal(target);
                _bacteria.fxPool.Spray();
            })
            .AddTween(() => Tween.Move(_bacteriaTransform, position, moveBackDuration));
    }
}
