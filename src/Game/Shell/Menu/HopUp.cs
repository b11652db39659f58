using Quarn.Core.Asyncs;

namespace GamesStartScene;

/// <summary>When the village opens, the houses in view hop up one after the other, from left to right.</summary>
public sealed class HopUp : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _sweepSeconds = 0.6f;

    protected override void OnStarted() => Object.Promise(ArriveAsync);

    private async Promise ArriveAsync()
    {
        // The menu has its place only at the end of its first frame, which this wait may still belong to.
        await Timeline.SkipFrames(2);
        // A house that can be seen can be tapped.
        while (!Pointers.Enabled)
            await Timeline.SkipFrame();
        float place = Camera.Main!.ToView(Object.Position).X;
        if (place is > 0 and < 1)
        {
            await Timeline.Delay(place * _sweepSeconds);
            _speaker.Play();
        }
        _animator.Trigger("Arrive");
    }
}
