using Quarn.Core;

namespace MiniGames.Games.FruitSlicer;

/// <summary>One difficulty.</summary>
public sealed class FruitSlicerGameModel : Asset
{
    /// <summary>Won games before it is played.</summary>
    [FromScene] public int requiredGamesCount;
    [FromScene] public bool showTutorial;

    /// <summary>Of all three goals together.</summary>
    [FromScene] public int requiredFruitsCount = 10;
    [FromScene] public float gameSpeed = 1;
    [FromScene] public FruitsSpawnParameters[] spawnParams = [];

    /// <summary>How often each comes.</summary>
    [FromScene] public DistributionType[] fruitList = [];
    [FromScene] public FruitContainer fruitContainer;
}

/// <summary>Things that fly up together.</summary>
public sealed class FruitsSpawnParameters
{
    /// <summary>Seconds after the last batch; below zero it is waited for longer.</summary>
    [FromScene] public RangeFloat timeout;
    [FromScene] public int objectsCount = 5;

    /// <summary>Share of the picture's height.</summary>
    [FromScene] public RangeFloat throwHeight = new(0.6f, 0.95f);

    /// <summary>Seconds from the first to the last.</summary>
    [FromScene] public RangeFloat throwDuration = new(0, 1);

    /// <summary>Share of their flight after which the next batch may come.</summary>
    [FromScene] public float flyDurationFactor = 0.85f;
}

public sealed class DistributionType
{
    [FromScene] public FruitRelevanceType fruitType;
    [FromScene] public int count = 1;
}
