using Configs;
using MetaGame;
using Metagame.Music;
using Quarn.Core.Asyncs;
using Utils.Analytics;
using Velko.LoadSystem;
using Velko.Transition;

namespace MiniGames.Core;

/// <summary>
/// Plays a mini game: one step after the other, each with the objects that belong to it. After the last step the child gets its gift
/// in the village, or is back in the doll house. A step that fails leads out of the game without a gift.
/// </summary>
public sealed class GameScenarioExecutor : Component
{
    private readonly ScenarioParameters _parameters = new();

    [FromScene] private GameScenarioBase startScenario;

    /// <summary>Whether the objects of all other steps are hidden, or only those of the step before.</summary>
    [FromScene] private bool autoActivateScenarios = true;
    [FromScene] private TransitionType fadeGame;

    /// <summary>None: the game belongs to the doll house.</summary>
    [FromScene] private MiniGameConfig? miniGameConfig;
    [FromScene] private string _music = "";
    [Inject] private TransitionController _transitionController;
    [Inject] private LoadControllerBase _loadController;
    [Inject] private TivvleAnalytics _tivvleAnalytics;
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private EduGameExitMenu _exitMenu;
    [Inject] private CompletedGames _completedGames;
    [Inject] private MusicService _musicService;
    [Inject] private GameEnding _ending;
    private GameScenarioBase? _current;
    private List<GameScenarioBase> _allScenarios = [];
    private float startTime;
    private bool _isComplete;

    public event ScenarioEvent? onStartScenario;
    public event ScenarioEvent? onFinishScenario;

    /// <summary>The step that is under way may be skipped.</summary>
    public bool IsTerminable => _current is { allowTerminate: true } and not GameScenarioTransition;

    /// <summary>
    /// The child has won: its gift is safe from now on, whatever happens. A game calls it before it celebrates;
    /// else it counts as won after the last step.
    /// </summary>
    public void CompleteGame()
    {
        if (_isComplete)
            return;
        _isComplete = true;
        if (miniGameConfig != null)
            _completedGames.Complete(miniGameConfig.gameId);
    }

    /// <summary>Leaves the game at once. Who has won already gets the gift all the same.</summary>
    public void ExitScenario()
    {
        if (_isComplete)
        {
            Exit();
            return;
        }
        _exitMenu.SetVisible(false);
        if (miniGameConfig == null)
            _scenesSwitcher.RunZuraVerov(new ZuraVerovRunArgs());
        else
            _scenesSwitcher.RunMainMenu(MainMenuArgs.EmptyArgs);
        if (miniGameConfig != null)
            _tivvleAnalytics.MiniGameLeave(miniGameConfig.AssetName, Clock.Now - startTime);
    }

    /// <summary>Begins the game anew.</summary>
    public void Restart() => _loadController.LoadScene(Scenes.Active);

    /// <summary>Goes on to the next step.</summary>
    public void TerminateCurrentScenario()
    {
        if (_current != null)
            _current.DoTerminate();
    }

    protected override void OnCreated()
    {
        _exitMenu.Exit += ExitScenario;
        _allScenarios = Scenes.FindAll<GameScenarioBase>(inactive: true);
    }

    protected override void OnDestroyed() => _exitMenu.Exit -= ExitScenario;

    protected override void OnStarted()
    {
        startTime = Clock.Now;
        if (_music != "")
            _musicService.Play(_music);
        if (miniGameConfig != null)
            _tivvleAnalytics.MiniGameStart(miniGameConfig.AssetName);
        Object.Promise(RunAsync);
    }

    private async Promise RunAsync()
    {
        try
        {
            for (var scenario = startScenario; scenario != null; scenario = scenario.nextScenario)
            {
                if (await RunScenario(scenario))
                    continue;
                ExitScenario();
                return;
            }
            CompleteGame();
            await _ending.WaitUntilSeenAsync();
            Exit();
        }
        catch (Exception error)
        {
            Log.Error(error, this);
            ExitScenario();
        }
    }

    /// <returns>Whether the step has gone well.</returns>
    private async Promise<bool> RunScenario(GameScenarioBase scenario)
    {
        var previous = _current;
        _current = scenario;
        scenario.parameters = _parameters;
        Object.Promise(ShowExitMenuAsync);
        onStartScenario?.Invoke(this, new ScenarioEventArgs(scenario));

        bool isFaded = previous != null && previous.transitionType == GameScenarioTransitionType.Fade;
        if (isFaded)
        {
            await _ending.WaitUntilSeenAsync();
            await _transitionController.Begin(fadeGame).ToPromise();
        }
        Show(scenario, previous);
        scenario.Init();
        if (isFaded)
            await _transitionController.Finish(fadeGame).ToPromise();

        var run = scenario.DoExecute();
        await run;
        // The scene is being left, or begins anew. This flow ends with it, and nothing counts as won.
        if (run.IsTerminated)
            await new Promise();
        onFinishScenario?.Invoke(this, new ScenarioEventArgs(scenario));
        return !run.HasFailed;
    }

    private async Promise ShowExitMenuAsync()
    {
        // It would stand on the cover behind which the game has come.
        while (!Pointers.Enabled)
            await Timeline.SkipFrame();
        _exitMenu.SetVisible(true);
    }

    private void Show(GameScenarioBase scenario, GameScenarioBase? previous)
    {
        var others = autoActivateScenarios ? _allScenarios.Where(it => it != scenario) : previous == null ? [] : [previous];
        // What belongs to both stays.
        foreach (var item in others.SelectMany(it => it.GetFadeItems()))
            item.Active = false;
        foreach (var item in scenario.GetFadeItems())
            item.Active = true;
    }

    private void Exit()
    {
        _exitMenu.SetVisible(false);
        if (miniGameConfig == null)
        {
            _scenesSwitcher.RunZuraVerov(new ZuraVerovRunArgs());
            return;
        }
        _scenesSwitcher.RunMainMenu(MainMenuArgs.CreateGameCompleteArgs(miniGameConfig.gameId));
        _tivvleAnalytics.MiniGameComplete(miniGameConfig.AssetName, Clock.Now - startTime);
    }
}
