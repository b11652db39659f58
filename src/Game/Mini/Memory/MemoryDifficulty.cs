using MiniGames.Core;

namespace MiniGames.Games.Memory;

public sealed class MemoryDifficulty : GamesDifficulty
{
    /// <summary>In the order in which they are played.</summary>
    [FromScene] public MemoryModel[] gameModels = [];
}
