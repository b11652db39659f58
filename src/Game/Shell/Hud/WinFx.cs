using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>The small party after a completed round.</summary>
public sealed class WinFx : Component
{
    [FromScene] private TriggerAnimator _triggerAnimator;
    [FromScene] private float _finishTimeout = 1;

    public async Promise RunAsync()
    {
        await _triggerAnimator.RunAsync();
        await Timeline.Delay(_finishTimeout);
    }
}
