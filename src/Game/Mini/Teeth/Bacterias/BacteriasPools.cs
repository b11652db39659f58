using Quarn.Core.Collections;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Which kinds come in a level, and how often.</summary>
public sealed class BacteriasPools : Component
{
    private RandomQueue<BacteriaType>? _types;

    [FromScene] public int longWeight = 10, needleWeight = 10, earsWeight = 10, bubbleWeight = 10;
    [FromScene] public BacteriasPool[] pools = [];

    public BacteriasPool? FindPool(BacteriaType type) => Array.Find(pools, pool => pool.Object.IsActive && pool.type == type);

    /// <param name="type">None: any kind.</param>
    public BacteriasPool? QueryPool(BacteriaType type = BacteriaType.None) =>
        FindPool(type == BacteriaType.None ? (_types ??= new RandomQueue<BacteriaType>(Weighted())).Dequeue() : type);

    private IEnumerable<BacteriaType> Weighted() => Enum.GetValues<BacteriaType>()
        .Where(type => type != BacteriaType.None && FindPool(type) != null)
        .SelectMany(type => Enumerable.Repeat(type, Math.Max(0, Weight(type))));

    private int Weight(BacteriaType type) => type switch
    {
        BacteriaType.LongGreen or BacteriaType.LongViolet => longWeight,
        BacteriaType.NeedleBlue or BacteriaType.NeedleViolet => needleWeight,
        BacteriaType.EarsGreen or BacteriaType.EarsViolet => earsWeight,
        _ => bubbleWeight,
    };
}
