using MetaGame.MiniGames;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>Educational games started from a submenu, with its tasks. They lead back there.</summary>
public sealed class EduGameDirectRunner : EduGameRunnerBase<EduGameDirectArgs>
{
    private EduGameDirectArgs _args;
    private string _gameId;

    protected override MiniGameRuntime CreateRuntime(MetaGameData metaGameData, EduGameInfo gameInfo, EduGameDirectArgs args)
    {
        _args = args;
        _gameId = gameInfo.GameId;
        return metaGameData.CreateMiniGameRuntime(_gameId, args);
    }

    protected override Promise FinishGame(MiniGameRuntime runtime, RodIrozEceneResult result)
    {
        string completeGame = result == RodIrozEceneResult.Complete ? _gameId : "";
        if (_args.ReturnMenu == "")
            ScenesSwitcher.RunMainMenu(MainMenuArgs.EmptyArgs);
        else
            ScenesSwitcher.LaunchSubmenu(_args.ReturnMenu, MetagameTransition, new SubmenuMainSceneArgs(_args.ContentId, false, completeGame, "", null));
        return Promise.Completed;
    }
}
