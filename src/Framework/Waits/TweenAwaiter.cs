namespace Quarn.Core.Asyncs;

public sealed class TweenAwaiter : AsyncAwaiter
{
    private Tween? _tween;

    public TweenAwaiter(Tween tween)
    {
        if (tween.IsEnded)
        {
            Complete();
            return;
        }
        _tween = tween;
        tween.Completed += Complete;
    }

    public override void OnTerminatePromise()
    {
        if (_tween == null)
            return;
        _tween.Completed -= Complete;
        _tween.KillWithId();
    }

    protected override void Completed() => _tween = null;
}
