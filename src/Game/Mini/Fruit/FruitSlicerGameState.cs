using Quarn.Core.Collections;

namespace MiniGames.Games.FruitSlicer;

/// <summary>A wanted fruit, and how many of it are still missing.</summary>
public readonly record struct FruitCount(FruitModel fruitModel, int count);

/// <summary>What is wanted in one game, and what flies up next.</summary>
public sealed class FruitSlicerGameState
{
    private const int GoalsCount = 3;

    private readonly FruitSlicerGameModel _gameModel;
    private readonly List<FruitModel> _irrelevantFruits;
    private readonly RandomQueue<FruitRelevanceType> _fruitTypeQueue;
    private readonly RandomQueue<FruitsSpawnParameters> _spawnParamsQueue;

    public FruitSlicerGameState(FruitSlicerGameModel gameModel)
    {
        _gameModel = gameModel;
        fruitCountList = GenerateFruitCountList(gameModel);
        _irrelevantFruits = [.. gameModel.fruitContainer.fruits.Where(fruit => !IsRelevant(fruit))];
        _fruitTypeQueue = new RandomQueue<FruitRelevanceType>(gameModel.fruitList.SelectMany(it => Enumerable.Repeat(it.fruitType, it.count)));
        _spawnParamsQueue = new RandomQueue<FruitsSpawnParameters>(gameModel.spawnParams);
    }

    /// <summary>A wanted fruit is in the jar.</summary>
    public event Action<FruitCount>? onScoreUpdated;

    /// <summary>The goals that are still open.</summary>
    public List<FruitCount> fruitCountList { get; }

    public static List<FruitCount> GenerateFruitCountList(FruitSlicerGameModel gameModel)
    {
        var fruits = gameModel.fruitContainer.fruits.ToList();
        fruits.Shuffle();
        var goals = fruits.Take(GoalsCount).Select(fruit => new FruitCount(fruit, 1)).ToList();
        for (int rest = gameModel.requiredFruitsCount - GoalsCount; rest > 0; rest--)
        {
            int i = Dice.Int(0, goals.Count);
            goals[i] = goals[i] with { count = goals[i].count + 1 };
        }
        return goals;
    }

    /// <summary>The fruit on which cutting is shown is one more of the first goal.</summary>
    public FruitModel PrepareTutorialFruit()
    {
        fruitCountList[0] = fruitCountList[0] with { count = fruitCountList[0].count + 1 };
        return fruitCountList[0].fruitModel;
    }

    public bool IsRelevant(FruitModel model) => fruitCountList.Exists(goal => goal.fruitModel == model);

    public FruitRelevanceType GetRelevance(FruitModel model) => model.type == FruitType.Bomb ? FruitRelevanceType.Bomb
        : IsRelevant(model) ? FruitRelevanceType.Relevant
        : FruitRelevanceType.Irrelevant;

    public void CollectFruit(FruitModel model)
    {
        int i = fruitCountList.FindIndex(goal => goal.fruitModel == model);
        if (i < 0)
            return;
        var goal = fruitCountList[i] with { count = fruitCountList[i].count - 1 };
        if (goal.count == 0)
            fruitCountList.RemoveAt(i);
        else
            fruitCountList[i] = goal;
        onScoreUpdated?.Invoke(goal);
    }

    /// <summary>The next batch.</summary>
    public FruitsSpawnParameters PrepareThrow(out List<FruitModel> fruits)
    {
        var spawnParams = _spawnParamsQueue.Dequeue();
        fruits = [];
        for (int i = 0; i < spawnParams.objectsCount; i++)
            fruits.Add(GetNextFruit());
        return spawnParams;
    }

    public FruitModel GetNextFruit() => GetFruitModel(_fruitTypeQueue.Dequeue());

    public FruitModel GetFruitModel(FruitRelevanceType relevance) => relevance switch
    {
        FruitRelevanceType.Bomb => _gameModel.fruitContainer.bombs[Dice.Int(0, _gameModel.fruitContainer.bombs.Length)],
        FruitRelevanceType.Relevant when fruitCountList.Count > 0 => fruitCountList[Dice.Int(0, fruitCountList.Count)].fruitModel,
        _ => _irrelevantFruits[Dice.Int(0, _irrelevantFruits.Count)],
    };
}
