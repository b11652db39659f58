using Quarn.Audio;
using Quarn.Core.Asyncs;
using Utils.Tutorial;

namespace MetaGame.Tutorials;

/// <summary>A hand taps something in the menu, which then acts.</summary>
public sealed class AutoTapScenario : Component
{
    [FromScene] private float _startTimeout = 1;
    [FromScene] private float _tapTimeout = 0.5f;
    [FromScene] private float _hideTimeout = 1;
    [FromScene] private float _maskScale = 1;
    [FromScene] private float _pointSeconds = 2.5f;
    /// <summary>For a child who doesn't know what to do, the hand shows the tap alone.</summary>
    [FromScene] private SpokenHelp? _help;
    [Inject] private AutoTapHandFactory _autoTapTutorialHandFactory;
    [Inject] private IAutoTapAction _autoTapAction;
    [Inject] private TutorialBlackout _blackout;
    [Inject] private QuarnAudio _audio;
    private AutoTapTutorialHand? _hand;

    /// <summary>The child has touched the menu: it wants to play by itself.</summary>
    public bool IsStopped { get; private set; }

    public async Promise Run()
    {
        await Timeline.Delay(_startTimeout);
        await _audio.WaitForHandsTurnAsync();
        _hand = Show();
        _autoTapAction.Activate();
        await Timeline.Delay(_tapTimeout);
        Object.Promise(HideAsync, _hand);
        _autoTapAction.Run();
    }

    /// <summary>To run beside a demonstration, which ends with it.</summary>
    public async Promise StopWhenTouchedAsync()
    {
        // A tap may be shorter than a frame, and is known only by the cover that it calls.
        while (Pointers.Down.Count == 0 && Pointers.Enabled)
            await Timeline.SkipFrame();
        IsStopped = true;
        if (_hand == null)
            return;
        Hide(_hand);
        _autoTapAction.Deactivate();
    }

    protected override void OnCreated()
    {
        if (_help != null)
            _help.onHand += () => Object.Promise(PointAsync);
    }

    private async Promise PointAsync()
    {
        await _audio.WaitForHandsTurnAsync();
        var hand = Show();
        for (float seconds = 0; seconds < _pointSeconds && Pointers.Down.Count == 0; seconds += Clock.Delta)
            await Timeline.SkipFrame();
        Hide(hand);
    }

    private AutoTapTutorialHand Show()
    {
        _blackout.SetVisible(true);
        var target = _autoTapAction.TapTarget;
        return _autoTapTutorialHandFactory.Instantiate(new AutoTapTutorialHandArgs(target.TapSprite, target.TapTransform, target.Scale * _maskScale));
    }

    private async Promise HideAsync(AutoTapTutorialHand hand)
    {
        await Timeline.Delay(_hideTimeout);
        Hide(hand);
    }

    private void Hide(AutoTapTutorialHand hand)
    {
        _blackout.SetVisible(false);
        hand.Stop();
    }
}
