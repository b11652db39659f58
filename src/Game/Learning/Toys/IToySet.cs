using Quarn.Core.Asyncs;

namespace RodIroze.Games.MixMixBox;

/// <summary>The toys of one round, and where they belong.</summary>
public interface IToySet
{
    /// <param name="tinyToBig">The smallest stands on the left, else on the right.</param>
    /// <param name="color">Which of the four looks.</param>
    void Init(bool tinyToBig, int color);

    /// <summary>Every toy is where it belongs.</summary>
    bool CheckFinish();

    /// <summary>The toys are glad, one after the other.</summary>
    Promise FinishSequence();
}
