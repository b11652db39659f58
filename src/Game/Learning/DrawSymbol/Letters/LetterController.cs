using Metagame.Tutorials.Events;
using Quarn.Core.Asyncs;
using Quarn.Game.LearnWrite;
using Quarn.Patterns.EventBus;
using QuarnGeometry;

namespace RodIroze.Games.DrawSymbol;

/// <summary>A letter on the screen. While the child writes it, a hand shows each stroke.</summary>
[Needs(typeof(WriteTargetView))]
public sealed class LetterController : Component
{
    [Inject] private EventBus _eventBus;
    private WriteTargetPresenter _presenter;
    private SplineTutorialEvent? _lesson;

    /// <summary>A stroke is done; tells whether it was the last.</summary>
    public event Action<bool>? CompletePart;

    public event Action? UpdateSlider;

    public event Action<QuarnSpline>? StartPart;

    public Promise Show() => _presenter.Show();

    public Promise RunScenarioByParts() => _presenter.RunScenarioByParts();

    public Promise Finish() => _presenter.Finish();

    /// <summary>From its coming to its end; in between the child writes it.</summary>
    public async Promise Learn()
    {
        await Show();
        await RunScenarioByParts();
        await Finish();
    }

    /// <summary>A hand follows the stroke that is to be written, from where the child has got to.</summary>
    public void ShowHand()
    {
        if (_lesson != null)
            _eventBus.Send(_lesson);
    }

    public int GetLinesCount() => _presenter.GetLinesCount();

    protected override void OnCreated()
    {
        _presenter = Object.Get<WriteTargetView>()!.Presenter;
        _presenter.UpdateSlider += () => UpdateSlider?.Invoke();
        _presenter.StartPart += (spline, startAmount) =>
        {
            _lesson = new SplineTutorialEvent(spline, startAmount);
            ShowHand();
            StartPart?.Invoke(spline);
        };
        _presenter.CompletePart += isLast =>
        {
            _lesson = null;
            _eventBus.Send(new StopTutorialEvent());
            CompletePart?.Invoke(isLast);
        };
    }
}
