namespace Zuraverov.Common.SubGames;

/// <summary>Seen only during small games, or only outside them.</summary>
[Needs(typeof(Animator))]
public sealed class SubGameExitButton : Component
{
    private Animator _buttonAnimator;
    private bool _visibleByState = true, _visibleBySubGame = true;

    [FromScene] public string parameterNameVisible = "Visible";
    [FromScene] public SubGameScenarioExecutor scenarioExecutor;
    [FromScene] public bool visibleOnAwake;

    /// <summary>Seen outside small games.</summary>
    [FromScene] public bool inverse;

    /// <summary>From the moment when the camera sets off until it is back, not only while the game runs.</summary>
    [FromScene] public bool useEnterEvents;

    public void SetVisible(bool value)
    {
        _visibleByState = value;
        Show();
    }

    protected override void OnCreated()
    {
        _buttonAnimator = Object.Get<Animator>()!;
        _buttonAnimator.Set(parameterNameVisible, visibleOnAwake);
        if (useEnterEvents)
        {
            scenarioExecutor.onEnterSubGameMode += _ => SetSubGame(true);
            scenarioExecutor.onExitSubGameMode += _ => SetSubGame(false);
        }
        else
        {
            scenarioExecutor.onStart += _ => SetSubGame(true);
            scenarioExecutor.onFinish += _ => SetSubGame(false);
        }
    }

    private void SetSubGame(bool runs)
    {
        _visibleBySubGame = runs != inverse;
        Show();
    }

    private void Show() => _buttonAnimator.Set(parameterNameVisible, _visibleByState && _visibleBySubGame);
}
