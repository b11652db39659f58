using MiniGames.Core;

namespace MiniGames.Games.SpaceShield;

/// <summary>The more games the child has completed, the more comes flying.</summary>
public sealed class QuarnDifficultyController : Component
{
    [FromScene] private QuarnUserObject userObject;
    [FromScene] private QuarnDifficultyModel[] difficulties = [];

    public QuarnDifficultyModel InitDifficulty()
    {
        userObject.Load();
        return GamesDifficulty.Choose(difficulties, userObject.model.gamesComplete);
    }

    public void CompleteDifficulty()
    {
        userObject.model.gamesComplete++;
        userObject.Save();
    }
}
