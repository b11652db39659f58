using Quarn.Core.Asyncs;

namespace MetaGame.Tutorials;

/// <summary>A hand taps something in the menu, which then acts.</summary>
public sealed class AutoTapScenario : Component
{
    [FromScene] private float _startTimeout = 1;
    [FromScene] private float _tapTimeout = 0.5f;
    [FromScene] private float _hideTimeout = 1;
    [FromScene] private float _maskScale = 1;
    [Inject] private AutoTapHandFactory _autoTapTutorialHandFactory;
    [Inject] private IAutoTapAction _autoTapAction;
    [Inject] private TutorialBlackout _blackout;
    private AutoTapTutorialHand? _hand;

    /// <summary>The child has touched the menu: it wants to play by itself.</summary>
    public bool IsStopped { get; private set; }

    public async Promise Run()
    {
        await Timeline.Delay(_startTimeout);
        _blackout.SetVisible(true);
        var target = _autoTapAction.TapTarget;
        _hand = _autoTapTutorialHandFactory.Instantiate(new AutoTapTutorialHandArgs(target.TapSprite, target.TapTransform, target.Scale * _maskScale));
        _autoTapAction.Activate();
        await Timeline.Delay(_tapTimeout);
        Object.Promise(HideAsync, _hand);
        _autoTapAction.Run();
    }

    /// <summary>To run beside a demonstration, which ends with it.</summary>
    public async Promise StopWhenTouchedAsync()
    {
        while (Pointers.Down.Count == 0)
            await Timeline.SkipFrame();
        IsStopped = true;
        if (_hand == null)
            return;
        Hide(_hand);
        _autoTapAction.Deactivate();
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
