using MetaGame.MiniGames;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>Educational games started from the main menu. They lead back to their house.</summary>
public sealed class EduGameRunner : EduGameRunnerBase<VoidType>
{
    protected override MiniGameRuntime CreateRuntime(MetaGameData metaGameData, EduGameInfo gameInfo, VoidType args) =>
        metaGameData.CreateMiniGameRuntime(gameInfo.GameId, "");

    protected override async Promise FinishGame(MiniGameRuntime runtime, RodIrozEceneResult result) =>
        await ScenesSwitcher.RunMainMenuAsync(result == RodIrozEceneResult.Complete
            ? MainMenuArgs.CreateGameCompleteArgs(runtime.MiniGameData.GameId)
            : MainMenuArgs.EmptyArgs);
}
