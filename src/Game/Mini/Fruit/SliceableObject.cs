using Quarn.Core.Asyncs;

namespace MiniGames.Games.FruitSlicer;

/// <param name="sliceVelocity">Of the finger.</param>
/// <param name="target">Where the halves fly. None: they fall down.</param>
/// <param name="gravity">Of a game at normal speed.</param>
/// <param name="isAtTarget">Called with the first half that arrives there: the fruit counts.</param>
public readonly record struct SliceArgs(Vector3 sliceVelocity, Vector3? target, float gravity, Action? isAtTarget = null);

/// <summary>What a finger can cut.</summary>
public abstract class SliceableObject : Component
{
    public bool wasSliced { get; private set; }

    public FruitModel fruitModel { get; private set; }

    /// <summary>Whole again, and perhaps another fruit than last time.</summary>
    public virtual void Init(FruitModel model)
    {
        fruitModel = model;
        wasSliced = false;
        Object.Angles = Vector3.Zero;
    }

    /// <summary>Ends when nothing of it is in play any more.</summary>
    public Promise Slice(SliceArgs args)
    {
        wasSliced = true;
        return OnSlice(args);
    }

    protected abstract Promise OnSlice(SliceArgs args);
}
