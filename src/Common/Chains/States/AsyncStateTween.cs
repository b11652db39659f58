namespace Velko.Asyncs.Internal;

public sealed class AsyncStateTween : AsyncState
{
    private readonly Tween _tween;

    public AsyncStateTween(Tween tween)
    {
        _tween = tween;
        tween.Pause();
    }

    public override void Start() => _tween.Play();

    /// <summary>Paused and killed ones count as over.</summary>
    public override void Update() => isComplete = !_tween.IsPlaying;

    public override void Terminate()
    {
        Tween.Kill(_tween.Id);
        // Else it would pull against whatever moves the same thing next.
        _tween.Kill();
    }
}
