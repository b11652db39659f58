using Metagame.TimeControl;
using Metagame.Tutorials.Events;
using Quarn.Audio;
using Quarn.Core.Asyncs;
using Utils.Tutorial;

namespace MetaGame.Tutorials;

/// <summary>Shows the hands a scene asks for: not too many, and with a pause between two.</summary>
public sealed class TutorialController : Component, ISceneTutorial
{
    [FromScene] private float _timeScaleDuration = 0.2f;
    // Below zero there is no limit.
    [FromScene] private int _tutorialsCount = 3;
    [FromScene] private float _stopTutorialTimeout = 0.3f;
    [FromScene] private float _returnDelay = 1;
    [Inject] private DragDropTutorialHandFactory _dropTutorialHandFactory;
    [Inject] private TapTutorialHandFactory _tapTutorialHandFactory;
    [Inject] private SplineTutorialHandFactory _splineTutorialHandFactory;
    [Inject] private TutorialBlackout _blackout;
    [Inject] private TimeScaleService _timeScaleService;
    [Inject] private QuarnAudio _quarnAudio;
    private readonly List<Func<ITutorialStop>> _scheduleTutorials = [];
    private readonly List<ITutorialStop> _invokeTutorials = [];
    private ITimeScale _timeScale;
    private int _tutorialsCounter;
    private float _restSeconds = 1;
    private bool _isTutorialAllowed, _isTimeout, _isAside, _isPausing;

    /// <summary>The game waits until the child does what a hand shows.</summary>
    public bool HasStoppedTime => _isPausing && _invokeTutorials.Count > 0;

    /// <summary>A hand is there, or on its way.</summary>
    public bool IsShowing => _scheduleTutorials.Count + _invokeTutorials.Count > 0;

    public void SetTutorialEnabled(bool value) => _isTutorialAllowed = value;

    public bool IsTutorialAllowed() => _isTutorialAllowed && (_tutorialsCount < 0 || _tutorialsCounter < _tutorialsCount);

    /// <summary>For a child who has seen enough hands but is stuck.</summary>
    public void AllowOneMore()
    {
        _isTutorialAllowed = true;
        _tutorialsCounter = Math.Min(_tutorialsCounter, _tutorialsCount - 1);
    }

    public void Tap(TapTutorialEvent e)
    {
        if (!IsTutorialAllowed())
            return;
        _isPausing = e.Pause;
        if (e.Pause)
            _timeScale.SetScale(0, _timeScaleDuration);
        var args = new TapTutorialHandArgs(e.Target, e.MaskTarget ?? e.Target, e.Scale, e.HandMode, e.Partner);
        Schedule(() => _tapTutorialHandFactory.Instantiate(args));
    }

    public void DragDrop(DragDropTutorialEvent e)
    {
        if (!IsTutorialAllowed())
            return;
        _isPausing = false;
        Schedule(() => _dropTutorialHandFactory.Instantiate(new DragDropTutorialHandArgs(e.Start, e.Finish)));
    }

    public void Spline(SplineTutorialEvent e)
    {
        if (!IsTutorialAllowed())
            return;
        _isPausing = false;
        Schedule(() => _splineTutorialHandFactory.Instantiate(new SplineTutorialHandArgs(e.Spline, e.StartAmount)));
    }

    /// <summary>Takes all hands away, and time runs again.</summary>
    public void Stop()
    {
        bool wasShown = _invokeTutorials.Count > 0;
        foreach (var hand in _invokeTutorials)
            hand.Stop();
        _invokeTutorials.Clear();
        _scheduleTutorials.Clear();
        _timeScale.SetScale(1, _timeScaleDuration);
        _blackout.SetVisible(false);
        if (wasShown)
            Object.Promise(PauseAsync);
    }

    protected override void OnCreated() => _timeScale = _timeScaleService.CreateTimeScale();

    protected override void OnDestroyed() => _timeScale.Dispose();

    // Nobody likes a hand in the way while dragging. It comes back for who has let go at a wrong place.
    protected override void OnFrame()
    {
        if (_scheduleTutorials.Count > 0)
            ShowScheduled();
        // Not at once: first the child sees what a wrong answer does.
        _restSeconds = IsChildDragging() ? 0 : _restSeconds + Clock.RealDelta;
        bool isAside = _restSeconds == 0 || (_isAside && _restSeconds < _returnDelay);
        if (_invokeTutorials.Count == 0 || _isAside == isAside)
            return;
        _isAside = !_isAside;
        foreach (var hand in _invokeTutorials)
            hand.SetAside(_isAside);
        _blackout.SetVisible(!_isAside);
    }

    private static bool IsChildDragging()
    {
        for (int i = 0; i < Pointers.Down.Count; i++)
            if (Pointers.Down[i].IsDragging)
                return true;
        return false;
    }

    private void Schedule(Func<ITutorialStop> show)
    {
        _tutorialsCounter++;
        _scheduleTutorials.Add(show);
        ShowScheduled();
    }

    private void ShowScheduled()
    {
        if (_isTimeout || _scheduleTutorials.Count == 0 || !_quarnAudio.IsHandsTurn())
            return;
        _invokeTutorials.AddRange(_scheduleTutorials.Select(show => show()));
        _scheduleTutorials.Clear();
        _isAside = false;
        _blackout.SetVisible(true);
    }

    private async Promise PauseAsync()
    {
        _isTimeout = true;
        // In real time: the hand that waits may have stopped game time already.
        await Timeline.Delay(_stopTutorialTimeout, unscaled: true);
        _isTimeout = false;
        ShowScheduled();
    }
}
