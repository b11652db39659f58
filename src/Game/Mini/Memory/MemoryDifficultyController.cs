using MiniGames.Core;

namespace MiniGames.Games.Memory;

/// <summary>The more games the child has completed, the more cards there are.</summary>
public sealed class MemoryDifficultyController : Component
{
    [FromScene] private MemoryUserObject userObject;
    [FromScene] private MemoryDifficulty[] difficulties = [];

    public MemoryModel[] ChooseDifficulty() => GamesDifficulty.Choose(difficulties, userObject.model.gamesComplete).gameModels;

    public void CompleteDifficulty()
    {
        userObject.model.gamesComplete++;
        userObject.Save();
    }
}
