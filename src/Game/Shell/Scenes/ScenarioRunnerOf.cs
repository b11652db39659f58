using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>
/// Drives a freshly loaded scene: arguments, tutorial, loading behind the cover, the play itself, its end.
/// Nothing that fails in a scene leaves this class as an error: it is logged, and the run ends with the default result.
/// </summary>
public class ScenarioRunner<TResult, TArgs> : ScenarioRunner
{
    private readonly PromiseCancellationToken _reread = new();
    private TResult _result;
    private bool _allowTutorial = true;
    private ISceneScenarioInit<TArgs>? _sceneScenarioInit;
    private ISceneScenarioTestArgs<TArgs>? _sceneScenarioTestArgs;
    private ISceneScenarioLoad? _sceneScenarioLoad;
    private ISceneScenarioRun<TResult>? _sceneScenarioRun;
    private ISceneScenarioFinish? _scenarioFinish;
    private ISceneScenarioTutorial<TArgs>? _sceneScenarioTutorial;
    private ISceneTutorial? _sceneTutorial;
    private PromiseCancellationToken? _cancellation;
    private bool _playsAgain;

    public override object? Result => _result;

    public override bool HasResult => typeof(TResult) != typeof(VoidType);

    public override string? GetTestMusicTrack() => _sceneScenarioTestArgs?.TestMusicTrack;

    public override bool IsScenarioSupported() => _sceneScenarioInit != null;

    public void AllowTutorial(bool value) => _allowTutorial = value;

    public override void Load()
    {
        _sceneTutorial = Find<ISceneTutorial>();
        _sceneScenarioInit = Find<ISceneScenarioInit<TArgs>>();
        _sceneScenarioTestArgs = _sceneScenarioInit as ISceneScenarioTestArgs<TArgs>;
        _sceneScenarioLoad = _sceneScenarioInit as ISceneScenarioLoad;
        _sceneScenarioRun = _sceneScenarioInit as ISceneScenarioRun<TResult>;
        _scenarioFinish = _sceneScenarioInit as ISceneScenarioFinish;
        _sceneScenarioTutorial = _sceneScenarioInit as ISceneScenarioTutorial<TArgs>;
    }

    public override async Promise RunScenarioWithoutArgsAsync(Transition? hideTransition)
    {
        var args = _sceneScenarioTestArgs == null ? default! : _sceneScenarioTestArgs.TestArgs;
        _result = await RunScenarioWithResultAsync(args, hideTransition);
    }

    public async Promise<TResult> RunScenarioWithResultAsync(TArgs args, Transition? hideTransition)
    {
        TResult result;
        do
        {
            _playsAgain = false;
            result = await RunOnceAsync(args, hideTransition).WithToken(_reread);
        }
        while (_playsAgain);
        return result;
    }

    public override void PlayAgain()
    {
        Load();
        _playsAgain = true;
        _reread.Cancel();
    }

    /// <summary>Ends the play that is going on, if any: it yields the default result at once.</summary>
    protected void Cancel() => _cancellation?.Cancel();

    protected virtual Promise BeforeRun() => Promise.Completed;

    /// <summary>Called with the default result when the play was cancelled.</summary>
    protected virtual Promise AfterRun(TResult result) => Promise.Completed;

    /// <summary>Called last, also after an error of the play.</summary>
    protected virtual void Finish()
    {
    }

    private static T? Find<T>() where T : class =>
        Scenes.Roots(Scenes.Active).Select(root => root.Find<T>()).FirstOrDefault(found => found.Exists());

    private async Promise<TResult> RunOnceAsync(TArgs args, Transition? hideTransition)
    {
        HasOpened = false;
        if (!await PrepareAsync(args))
            return default!;

        HasOpened = true;
        if (hideTransition != null)
            await hideTransition.SetVisibleAsync(false);
        return await PlayAsync();
    }

    private async Promise<bool> PrepareAsync(TArgs args)
    {
        try
        {
            _sceneScenarioInit?.Init(args);
            if (_sceneTutorial.Exists())
            {
                if (!_allowTutorial)
                    _sceneTutorial.SetTutorialEnabled(false);
                else
                    _sceneScenarioTutorial?.InitTutorial(_sceneTutorial, args);
            }
            if (_sceneScenarioLoad != null)
                await _sceneScenarioLoad.Load();
            return true;
        }
        catch (NullReferenceException error) when (args is null)
        {
            Log.Error($"Opened alone it needs testArgs in its scene file: the {typeof(TArgs).Name} that the program gives it otherwise\n{error}", _sceneScenarioInit);
            return false;
        }
        catch (Exception error)
        {
            Log.Error(error, _sceneScenarioInit);
            return false;
        }
    }

    private async Promise<TResult> PlayAsync()
    {
        try
        {
            if (_sceneScenarioRun == null)
            {
                _scenarioFinish?.Finish();
                return default!;
            }

            _cancellation = new PromiseCancellationToken();
            await BeforeRun();
            var result = await _sceneScenarioRun.Run().WithToken(_cancellation);
            await AfterRun(result);
            _scenarioFinish?.Finish();
            Finish();
            return result;
        }
        catch (Exception error)
        {
            Log.Error(error, _sceneScenarioInit);
            Finish();
            return default!;
        }
    }
}
