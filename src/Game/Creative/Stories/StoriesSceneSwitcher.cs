using MetaGame;
using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Stories;

/// <summary>The child chooses a story, sees it, and chooses again, until it leaves.</summary>
public sealed class StoriesSceneSwitcher : GameRunner<StoryInfo>
{
    [FromScene] private string _metagameTransition = "Metagame";
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private CreativeGameExitMenu _exitMenu;

    public override void RunGame(StoryInfo gameInfo) => Object.Promise(RunStory, gameInfo);

    private async Promise RunStory(StoryInfo gameInfo)
    {
        while (await ChooseStory(gameInfo) is { } choice)
            await ShowStory(choice);
        await _scenesSwitcher.RunMainMenuAsync(MainMenuArgs.EmptyArgs);
    }

    private async Promise<ChooseStoryResult?> ChooseStory(StoryInfo gameInfo)
    {
        var runner = new ChooseStoryScenarioRunner(_exitMenu);
        using var held = await runner.HeldBy(this);
        return await _scenesSwitcher.RunSceneAsync(
            gameInfo.ChooseScene, _metagameTransition, gameInfo.MusicTrack, runner, new ChooseStoryArgs(gameInfo.GameId));
    }

    private async Promise ShowStory(ChooseStoryResult choice)
    {
        var runner = new StoriesScenarioRunner(_exitMenu);
        using var held = await runner.HeldBy(this);
        await _scenesSwitcher.RunSceneAsync(choice.StoryScene, _metagameTransition, choice.Music, runner, new StoryArgs());
    }
}
