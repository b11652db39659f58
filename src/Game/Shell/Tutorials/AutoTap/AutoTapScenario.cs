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

    public async Promise Run()
    {
        await Timeline.Delay(_startTimeout);
        _blackout.SetVisible(true);
        var target = _autoTapAction.TapTarget;
        var hand = _autoTapTutorialHandFactory.Instantiate(new AutoTapTutorialHandArgs(target.TapSprite, target.TapTransform, target.Scale * _maskScale));
        _autoTapAction.Activate();
        await Timeline.Delay(_tapTimeout);
        Object.Promise(HideAsync, hand);
        _autoTapAction.Run();
    }

    private async Promise HideAsync(AutoTapTutorialHand hand)
    {
        await Timeline.Delay(_hideTimeout);
        _blackout.SetVisible(false);
        hand.Stop();
    }
}
