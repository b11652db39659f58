using MetaGame.MiniGames;
using Metagame.Music;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>Opens the scene of a mini game, which plays and leaves by itself.</summary>
public sealed class LegacyGameRunner : GameRunner<LegacyGameInfo>
{
    [FromScene] private string _metagameTransitionId = "Metagame";
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private MusicService _musicService;

    public override void RunGame(LegacyGameInfo legacyGame) => Object.Promise(RunLegacyGameAsync, legacyGame);

    private async Promise RunLegacyGameAsync(LegacyGameInfo legacyGame)
    {
        using var runner = new ScenarioRunner<RodIrozEceneResult, VoidType>();
        _musicService.Stop();
        await _scenesSwitcher.RunSceneAsync(legacyGame.GameConfig!.scene, _metagameTransitionId, runner, default);
        if (!runner.HasOpened)
            await _scenesSwitcher.RunMainMenuAsync(MainMenuArgs.EmptyArgs);
    }
}
