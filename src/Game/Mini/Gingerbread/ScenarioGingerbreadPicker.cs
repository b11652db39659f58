using MetaGame.Tutorials;
using Quarn.Core.Asyncs;
using Utils.Tutorial;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Gingerbread;

/// <summary>The child chooses one of several things on the counter, as often as it likes, until it taps the green button.</summary>
public abstract class ScenarioGingerbreadPicker : ScenarioGingerbread
{
    [FromScene] public Toggle[] toggles = [];
    [FromScene] public UIToggleAnimation[] togglesAnimations = [];
    [FromScene] public UIButtonComplete buttonComplete;
    [FromScene] public UIToolPanel toolPanel;
    [FromScene] public float hideTimeout = 0.2f;
    [FromScene] public bool hidePanel;
    [FromScene] public PointClickTouchTutorial tutorial;
    [FromScene] public PointClickTouchTutorial? completeTutorial;
    [FromScene] public AudioModel? paletteShowSound;
    /// <summary>First the child sees what it has chosen.</summary>
    [FromScene] private float _completeTutorialTimeout = 2;
    [FromScene] private SpokenHelp _help;
    [FromScene] private Term _doneTask = new("gingerbread-done");
    [Inject] private ISoundController _soundController;

    public override AsyncChain Execute() => Planner.Chain(Object)
        .AddAction(_help.Begin)
        .AddFunc(toolPanel.Show)
        .AddFunc(ActivatePalette)
        .AddAction(tutorial.StartTutorial)
        .AddAwait(AwaitActivation)
        .AddAction(Offer)
        .AddFunc(buttonComplete.TriggerClick)
        .AddAction(Close)
        .AddTimeout(hideTimeout)
        .AddFunc(HideToolPanel);

    /// <summary>Ends the wait once something has been chosen.</summary>
    protected abstract void AwaitActivation(AsyncStateInfo state);

    private AsyncChain ActivatePalette()
    {
        SetInteractive(true);
        _soundController.Play(paletteShowSound);
        var chain = Planner.Chain();
        foreach (var toggle in togglesAnimations)
            chain.AddFunc(toggle.Show);
        return chain;
    }

    private void Offer()
    {
        tutorial.StopTutorial();
        buttonComplete.Show();
        _help.Task = _doneTask;
        Object.Promise(ShowCompleteAsync);
    }

    private async Promise ShowCompleteAsync()
    {
        await Timeline.Delay(_completeTutorialTimeout);
        if (completeTutorial != null)
            completeTutorial.StartTutorial();
    }

    private void Close()
    {
        _help.End();
        Object.CancelPromise(ShowCompleteAsync);
        if (completeTutorial != null)
            completeTutorial.StopTutorial();
        buttonComplete.Hide();
        SetInteractive(false);
        foreach (var toggle in togglesAnimations)
            toggle.Hide();
    }

    private AsyncState HideToolPanel() => hidePanel ? toolPanel.Hide() : Planner.Empty();

    private void SetInteractive(bool value)
    {
        foreach (var toggle in toggles)
            toggle.Enabled = value;
    }
}
