using CreativeGames.Games.Stories;
using MetaGame.MiniGames;
using Metagame.Music;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>Plays the first scene of the program with its own test arguments, when that is not the logo.</summary>
public sealed class ScenesScenariosRunner : Component
{
    [FromScene] private string _logoScene = "SplashSound";
    [Inject] private TransitionsService _transitions;
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private EduGameExitMenu _exitMenu;
    [Inject] private CreativeGameExitMenu _creativeGameExitMenu;
    [Inject] private WinFx _winFx;
    [Inject] private MusicService _musicService;
    [Inject] private MetaGameData _metaGameData;

    /// <summary>What the scene has ended with; none while it is played.</summary>
    public object? Result { get; private set; }

    protected override void OnStarted()
    {
        _scenesSwitcher.playAgain = () => Object.Promise(RunAsync);
        Object.Promise(RunAsync);
    }

    private async Promise RunAsync()
    {
        Result = null;
        var transition = _transitions.GetDefaultTransition();
        if (transition != null)
            transition.SetVisibleImmediately(Scenes.Active != _logoScene);
        var runner = FindRunner();
        if (runner == null)
        {
            if (Scenes.FindAll<Component>().Find(HasScenario) is { } scenario)
                Log.Error("A scenario of this kind isn't played when its scene is opened alone: its runner is missing here", scenario);
            if (transition != null)
                await transition.SetVisibleAsync(false);
            return;
        }

        // Its scene may be read again in the middle of the play.
        using var held = await runner.HeldBy(this);
        // Tables are checked when a game starts, a scene's own task only here.
        if (Scenes.Find<RodIrozEcenario>() is { TestArgs: { } args } round && RoundCheck.FaultOf(Scenes.Active, args, _metaGameData) is { } fault)
            Log.Error($"testArgs can't be played: {fault}", round);
        _musicService.Play(runner.GetTestMusicTrack() ?? "");
        await runner.RunScenarioWithoutArgsAsync(transition);
        if (transition != null && !runner.HasOpened)
            await transition.SetVisibleAsync(false);
        if (!runner.HasResult)
            return;
        Result = runner.Result;
        if (transition != null)
            await transition.SetVisibleAsync(true);
        _musicService.Stop();
    }

    private static bool HasScenario(Component part) =>
        Array.Exists(part.GetType().GetInterfaces(), it => it.IsGenericType && it.GetGenericTypeDefinition() == typeof(ISceneScenarioRun<>));

    private ScenarioRunner? FindRunner()
    {
        ScenarioRunner[] runners =
        [
            new RodIrozEcenarioRunner(_exitMenu, _winFx),
            new EduGameMenuScenarioRunner(_exitMenu),
            new ScenarioRunner<VoidType, MainMenuArgs>(),
            new ScenarioRunner<VoidType, VoidType>(),
            new ZuraverovScenarioRunner(),
            new ScenarioRunner<VoidType, SubmenuMainSceneArgs>(),
            new ScenarioRunner<VoidType, StickerbookArgs>(),
            new ChooseCreativeGameScenarioRunner(_creativeGameExitMenu),
            new CreativeGameScenarioRunner(_creativeGameExitMenu),
            new ChooseStoryScenarioRunner(_creativeGameExitMenu),
            new StoriesScenarioRunner(_creativeGameExitMenu),
        ];
        foreach (var runner in runners)
            runner.Load();
        var found = runners.FirstOrDefault(runner => runner.IsScenarioSupported());
        // They all listen to the exit menu until then.
        foreach (var other in runners.Where(runner => runner != found))
            other.Dispose();
        return found;
    }
}
