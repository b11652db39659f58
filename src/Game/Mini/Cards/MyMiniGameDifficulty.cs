using MiniGames.Core;

namespace MiniGames.Games.MyMiniGame;

public sealed class MyMiniGameDifficulty : GamesDifficulty
{
    /// <summary>In the order in which they are played.</summary>
    [FromScene] public MyMiniGameModel[] gameModels = [];
}
