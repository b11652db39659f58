using Quarn.Core.Collections;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>The lion can't keep still while somebody plays in its mouth.</summary>
public sealed class TeethAnimationController : Component
{
    private RandomQueue<string>? _triggersQueue;
    private int _currentLoop, _loopsCount;
    private bool _listenEvents;

    [FromScene] public Animator teethAnimator;
    [FromScene] public string[] triggers = [];
    [FromScene] public string idleTrigger = "Idle";

    /// <summary>Each movement comes at least so often, and less often than the second number.</summary>
    [FromScene] public int loopsMin = 1, loopsMax = 3;

    public void StartAnimationCycle() => SetRandomState();

    public void StopAnimationCycle()
    {
        _listenEvents = false;
        teethAnimator.Trigger(idleTrigger);
    }

    /// <summary>The clips call it at the end of each round.</summary>
    public void ListenAnimationEvent()
    {
        if (_listenEvents && ++_currentLoop >= _loopsCount)
            SetRandomState();
    }

    private void SetRandomState()
    {
        (_listenEvents, _currentLoop, _loopsCount) = (true, 0, Dice.Int(loopsMin, loopsMax));
        teethAnimator.Trigger((_triggersQueue ??= new RandomQueue<string>(triggers)).Dequeue());
    }
}
