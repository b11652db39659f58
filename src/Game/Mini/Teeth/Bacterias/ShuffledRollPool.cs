using Quarn.Core.Collections;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>None of its items comes again before all have come.</summary>
public abstract class ShuffledRollPool<T> : Component
{
    private RandomQueue<T>? _queue;

    [FromScene] public T[] items = [];

    private RandomQueue<T> Queue => _queue ??= new RandomQueue<T>(items);

    public T Query() => Queue.Dequeue();

    public void Shuffle() => Queue.Shuffle();
}
