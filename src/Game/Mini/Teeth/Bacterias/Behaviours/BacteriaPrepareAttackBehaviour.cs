using MiniGames.Core;
using Quarn.Core;
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Rests, then makes big eyes and trembles: it is up to something.</summary>
public sealed class BacteriaPrepareAttackBehaviour : BacteriaBehaviour, IEventListener<BacteriaHitArgs>
{
    [FromScene] public bool resetTimerOnHit;

    /// <summary>Of the rest.</summary>
    [FromScene] public RangeFloat duration = new(1, 2);
    [FromScene] public RangeFloat shakeDuration = new(1, 1);
    [FromScene] public ShakeConfig shakeConfig = new();
    private float _timer, _shakeDuration;
    private Tween? _shakeTween;

    public void ReportEvent(BacteriaHitArgs args)
    {
        if (resetTimerOnHit)
            DrawTimer();
    }

    public override void Terminate()
    {
        base.Terminate();
        Shake(false);
    }

    protected override AsyncState Run()
    {
        DrawTimer();
        return Chain().AddAwait(Wait).AddAction(() => Shake(false));
    }

    private void DrawTimer()
    {
        _shakeDuration = shakeDuration.Random();
        _timer = duration.Random() + _shakeDuration;
    }

    private void Wait(AsyncStateInfo info)
    {
        _timer -= Clock.Delta;
        Shake(_timer < _shakeDuration);
        info.IsComplete = _timer <= 0;
    }

    private void Shake(bool value)
    {
        if (value == (_shakeTween != null))
            return;
        _shakeTween?.Kill();
        _shakeTween = value ? shakeConfig.ShakeTween(_bacteriaTransform, loop: true) : null;
        _bacteria.Show(value ? BacteriaMood.Eager : BacteriaMood.Calm);
    }
}
