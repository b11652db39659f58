namespace MiniGames.Games.FruitSlicer;

public enum FruitType { Fruit, Bomb }

/// <summary>What a thrown thing is to the child just now.</summary>
public enum FruitRelevanceType { Relevant, Irrelevant, Bomb }

/// <summary>One kind of thing that flies up.</summary>
public sealed class FruitModel
{
    [FromScene] public FruitType type;

    /// <summary>Copied, and thrown again when it is back.</summary>
    [FromScene] public ThrowableObject prefab;
    [FromScene] public float scale = 1;

    /// <summary>The whole fruit, also on the panel, and its halves.</summary>
    [FromScene] public Sprite? whole;
    [FromScene] public Sprite? top;
    [FromScene] public Sprite? bottom;
    [FromScene] public Color juiceColor = Color.White;

    /// <summary>Each blot has one of them.</summary>
    [FromScene] public Gradient blotColors = new();
    [FromScene] public int blotCount = 3;
}

/// <summary>All that may fly up in a game. Three of the fruits are wanted, so there must be more of them.</summary>
public sealed class FruitContainer : Asset
{
    [FromScene] public FruitModel[] fruits = [];
    [FromScene] public FruitModel[] bombs = [];

    public IEnumerable<FruitModel> allFruits => fruits.Concat(bombs);
}
