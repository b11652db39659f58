namespace MiniGames.Games.FruitSlicer;

/// <summary>The more games the child has won, the more fruits are wanted and the faster they fly.</summary>
public sealed class FruitSlicerDifficultyController : Component
{
    [FromScene] private FruitSlicerUserObject userObject;
    [FromScene] private FruitSlicerGameModel[] gameModels = [];

    public FruitSlicerGameModel ChooseGameByDifficulty()
    {
        userObject.Load();
        return SelectGame(userObject.model.gamesCompleted);
    }

    /// <summary>The hardest that the child may play already, and the easiest when it may play none.</summary>
    public FruitSlicerGameModel SelectGame(int gamesCompleted)
    {
        var byDifficulty = gameModels.OrderBy(model => model.requiredGamesCount).ToList();
        return byDifficulty.FindLast(model => gamesCompleted >= model.requiredGamesCount) ?? byDifficulty[0];
    }

    public void OnGameComplete()
    {
        userObject.model.gamesCompleted++;
        userObject.Save();
    }
}
