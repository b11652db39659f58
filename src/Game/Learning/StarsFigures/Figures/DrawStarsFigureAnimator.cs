using Quarn.Core;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>The finished figure shows itself.</summary>
public sealed class DrawStarsFigureAnimator : Component
{
    [FromScene] private TriggerAnimator _triggerAnimator;

    public Promise RunAsync() => _triggerAnimator.RunAsync();
}
