using MiniGames.Core;

namespace MiniGames.Games.MyMiniGame;

/// <summary>The more games the child has completed, the more windows there are.</summary>
public sealed class MyMiniGameDifficultyController : Component
{
    [FromScene] private MyMiniGameUserObject userObject;
    [FromScene] private MyMiniGameDifficulty[] difficulties = [];

    public MyMiniGameModel[] ChooseDifficulty()
    {
        userObject.Load();
        return GamesDifficulty.Choose(difficulties, userObject.model.gamesComplete).gameModels;
    }

    public void CompleteDifficulty()
    {
        userObject.model.gamesComplete++;
        userObject.Save();
    }
}
