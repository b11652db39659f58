/*
 * Each run plays one child behaviour, taken from a shuffled queue that Inject fills and Run
 * rotates, so the same order repeats until the next Inject.
 */
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>One of several, and how often it comes in each round.</summary>
public sealed class AsyncBehaviourInfo
{
    [FromScene] public int weight = 1;
    [FromScene] public BacteriaBehaviour behaviour;
}

/// <summary>Now this, now that, in an order of its own.</summary>
public sealed class BacteriaRandomBehaviour : BacteriaBehaviour
{
    [FromScene] public AsyncBehaviourInfo[] behaviours = [];
    private Queue<BacteriaBehaviour> _behaviours = [];
    private BacteriaBehaviour? _current;

    public override void Inject(Bacteria bacteria)
    {
        base.Inject(bacteria);
        foreach (var info in behaviours)
            info.behaviour.Inject(bacteria);
        // Weights of 2 and 1 make a round of three entries, and a negative weight counts as zero.
        // At least one must be above zero, since Run dequeues without a check.
        List<BacteriaBehaviour> all = [.. behaviours.SelectMany(info => Enumerable.Repeat(info.behaviour, Math.Max(0, info.weight)))];
        all.Shuffle();
        _behaviours = new Queue<BacteriaBehaviour>(all);
    }

    public override void Terminate()
    {
        base.Terminate();
        // Holds a child only while its run is unfinished, as the last step of the chain clears it.
        if (_current != null)
            _current.Terminate();
    }

    protected override AsyncState Run()
    {
        var next = _current = _behaviours.Dequeue();
        _behaviours.Enqueue(next);
        return Chain().AddFunc(next.DoRun).AddAction(() => _current = null);
    }
}
