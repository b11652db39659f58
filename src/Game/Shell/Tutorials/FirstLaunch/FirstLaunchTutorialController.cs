using Metagame.TimeControl;
using Metagame.Tutorials.Events;
using Quarn.Audio;
using Quarn.Core.Asyncs;
using Utils.Tutorial;

namespace MetaGame.Tutorials;

/// <summary>Shows how a menu is used whenever somebody asks for it on the event bus, and not only at the first start.</summary>
public sealed class FirstLaunchTutorialController : Component
{
    private readonly List<ITutorialStop> _stops = [];
    [FromScene] private float _timeScaleDuration = 0.2f;
    [FromScene] private float _scrollDuration = 3;
    [FromScene] private float _tapPause = 1;
    // What a scroll leads to.
    [FromScene] private string submenuId = "";
    [FromScene] private string metagameTransition = "Metagame";
    [FromScene] private TutorialTapTarget? _tapTarget;
    [Inject(Optional = true)] private FirstLaunchTutorialScrollRect? _layoutRect;
    [Inject] private AutoTapHandFactory _autoTapTutorialHandFactory;
    [Inject] private TutorialBlackout _blackout;
    [Inject] private TimeScaleService _timeScaleService;
    [Inject] private QuarnAudio _audio;
    private ITimeScale _timeScale;

    public void Scroll(ScrollTutorialEvent e)
    {
        Pause(e.Pause);
        Object.Promise(ScrollAsync, e);
    }

    public void AutoTap(AutoTapTutorialEvent e)
    {
        Pause(e.Pause);
        Object.Promise(AutoTapAsync, e);
    }

    /// <summary>Takes the hands away, and time runs again.</summary>
    public void Stop()
    {
        foreach (var hand in _stops)
            hand.Stop();
        _stops.Clear();
        _timeScale.SetScale(1, _timeScaleDuration);
    }

    protected override void OnCreated() => _timeScale = _timeScaleService.CreateTimeScale();

    protected override void OnDestroyed() => _timeScale.Dispose();

    private void Pause(bool value)
    {
        if (value)
            _timeScale.SetScale(0, _timeScaleDuration);
    }

    private async Promise ScrollAsync(ScrollTutorialEvent e)
    {
        if (_layoutRect == null || _tapTarget == null)
            return;
        _layoutRect.ShowFarEnd();
        await _layoutRect.GlideBackAsync(_tapTarget.TapTransform, _scrollDuration);
        await AutoTapAsync(new AutoTapTutorialEvent(_tapTarget.TapTransform, () => e.Action(submenuId, metagameTransition), _tapTarget.Scale, _tapTarget.TapSprite));
    }

    private async Promise AutoTapAsync(AutoTapTutorialEvent e)
    {
        // In real time: the demonstration may have stopped game time itself.
        await Timeline.Delay(_tapPause, unscaled: true);
        await _audio.WaitForHandsTurnAsync();
        _stops.Add(_autoTapTutorialHandFactory.Instantiate(new AutoTapTutorialHandArgs(e.Sprite, e.Target, e.Scale)));
        _blackout.SetVisible(true);
        await Timeline.Delay(_tapPause, unscaled: true);
        e.AutoTapAction();
    }
}
