using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>The small party after a completed round: a star flies from the child's work to the progress bar.</summary>
public sealed class WinFx : Component
{
    [FromScene] private TriggerAnimator _triggerAnimator;
    [FromScene] private float _finishTimeout = 1;
    [FromScene] private WonStar _star;
    [FromScene] private Speaker _speaker;
    [Inject] private GameEnding _ending;

    /// <summary>The last round of a game has had its sound with the last right answer.</summary>
    public void PlaySound()
    {
        if (!_ending.IsCelebrated)
            _speaker.Play();
    }

    public async Promise RunAsync(SceneObject? work = null)
    {
        _star.SetStart(work);
        await _triggerAnimator.RunAsync();
        await Timeline.Delay(_finishTimeout);
    }
}
