using MiniGames.UI;

namespace MiniGames.Games.FruitSlicer;

/// <summary>The more games the child has won, the more fruits are wanted and the faster they fly. After a lost one it is easier again.</summary>
public sealed class FruitSlicerDifficultyController : Component
{
    [FromScene] private FruitSlicerUserObject userObject;
    [FromScene] private FruitSlicerGameModel[] gameModels = [];
    [FromScene] private MiniGameHealthPanel _healthPanel;

    public FruitSlicerGameModel ChooseGameByDifficulty()
    {
        userObject.Load();
        return SelectGame(userObject.model.gamesCompleted, userObject.model.gamesLost);
    }

    /// <summary>The hardest that the child may play already, or an easier one for each lost game.</summary>
    public FruitSlicerGameModel SelectGame(int gamesCompleted, int gamesLost)
    {
        var byDifficulty = gameModels.OrderBy(model => model.requiredGamesCount).ToList();
        int hardest = byDifficulty.FindLastIndex(model => gamesCompleted >= model.requiredGamesCount);
        return byDifficulty[Math.Max(0, hardest - gamesLost)];
    }

    /// <summary>True once: before the first game with a prickly one.</summary>
    public bool NeedsWarning(FruitSlicerGameModel model)
    {
        if (userObject.model.isWarned || !Array.Exists(model.fruitList, kind => kind is { fruitType: FruitRelevanceType.Bomb, count: > 0 }))
            return false;
        userObject.model.isWarned = true;
        userObject.Save();
        return true;
    }

    public void OnGameComplete()
    {
        userObject.model.gamesCompleted++;
        userObject.model.gamesLost = 0;
        userObject.Save();
    }

    protected override void OnCreated() => _healthPanel.onLose += () =>
    {
        userObject.model.gamesLost++;
        userObject.Save();
    };
}
