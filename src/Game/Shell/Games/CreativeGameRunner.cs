using Quarn.Core.Asyncs;
using Utils.Analytics;

namespace MetaGame;

/// <summary>The child picks what to make, makes it, and picks again, until it leaves.</summary>
public sealed class CreativeGameRunner : GameRunner<CreativeGameInfo>
{
    [FromScene] private string _metagameTransition = "Metagame";
    [FromScene] private string _submenuId = "CreativeGameSubmenu";
    [Inject] private MetaGameData _metaGameData;
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private CreativeGameExitMenu _exitMenu;
    [Inject] private StoryExitMenu _storyExitMenu;
    [Inject] private TivvleAnalytics _tivvleAnalytics;

    public override void RunGame(CreativeGameInfo gameInfo)
    {
        // Here, so that a game without its table is told to whoever asks for it.
        var game = _metaGameData.CreateCreativeGameRuntime(gameInfo.GameId, "");
        var choice = _metaGameData.CreateChooseCreativeGameRuntime(gameInfo.ChooseScene, "");
        Object.Promise(RunCreativeGame, gameInfo, game, choice);
    }

    private async Promise RunCreativeGame(CreativeGameInfo gameInfo, CreativeGameRuntime game, ChooseCreativeGameRuntime choice)
    {
        _tivvleAnalytics.CreativeGameStart(gameInfo.GameId);
        float startTime = Clock.Now;
        try
        {
            while (await ChooseCreativeGame(gameInfo, choice) is { } chosen)
            {
                choice.IncrementRunIndex();
                _metaGameData.Save();
                await PlayCreativeGame(gameInfo, chosen, game);
                game.IncrementRunIndex();
                _metaGameData.Save();
            }
        }
        finally
        {
            _tivvleAnalytics.CreativeGameLeave(gameInfo.GameId, Clock.Now - startTime);
        }
        await _scenesSwitcher.LaunchSubmenuPromise(_submenuId, _metagameTransition, new SubmenuMainSceneArgs("", false, "", "", null));
    }

    private async Promise<ChooseCreativeGameResult?> ChooseCreativeGame(CreativeGameInfo gameInfo, ChooseCreativeGameRuntime choice)
    {
        bool isFirst = choice.GetRunIndex() == 0;
        var runner = new ChooseCreativeGameScenarioRunner(_exitMenu);
        using var held = await runner.HeldBy(this);
        runner.AllowTutorial(isFirst);
        return await _scenesSwitcher.RunSceneAsync(
            gameInfo.ChooseScene, _metagameTransition, gameInfo.MusicTrack, runner, new ChooseCreativeGameArgs(gameInfo.GameId, isFirst));
    }

    private async Promise PlayCreativeGame(CreativeGameInfo gameInfo, ChooseCreativeGameResult chosen, CreativeGameRuntime game)
    {
        bool isFirst = game.GetRunIndex() == 0;
        var runner = new CreativeGameScenarioRunner(gameInfo.IsStory ? _storyExitMenu : _exitMenu);
        using var held = await runner.HeldBy(this);
        runner.AllowTutorial(isFirst);
        await _scenesSwitcher.RunSceneAsync(chosen.GameScene ?? gameInfo.GameScene, _metagameTransition, runner, new CreativeGameArgs(chosen.SelectedGameId, isFirst));
    }
}
