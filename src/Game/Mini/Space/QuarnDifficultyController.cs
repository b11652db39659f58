using MiniGames.Core;

namespace MiniGames.Games.Quarn;

/// <summary>The more games the child has completed, the more comes flying. After a lost one it is less again.</summary>
public sealed class QuarnDifficultyController : Component
{
    [FromScene] private QuarnUserObject userObject;
    [FromScene] private QuarnDifficultyModel[] difficulties = [];

    public QuarnDifficultyModel? currentDifficulty { get; private set; }

    public QuarnDifficultyModel InitDifficulty()
    {
        userObject.Load();
        return currentDifficulty = GamesDifficulty.Choose(difficulties, userObject.model.gamesComplete, userObject.model.gamesLost);
    }

    public void CompleteDifficulty()
    {
        userObject.model.gamesComplete++;
        userObject.model.gamesLost = 0;
        userObject.Save();
    }

    public void LoseDifficulty()
    {
        userObject.model.gamesLost++;
        userObject.Save();
    }
}
