using MetaGame;
using Quarn.Core.Asyncs;

namespace Velko.Transition;

/// <summary>The covers of the whole program, for whatever changes behind them without the menu's help.</summary>
public sealed class CoverTransition : TransitionAnimation
{
    [FromScene] private string _covers = "Metagame";
    [FromScene] private float _coverSeconds = 0.8f;
    [FromScene] private float _leaveSeconds = 0.45f;
    [Inject] private TransitionsService _transitions;
    private MetaGame.Transition? _cover;

    protected override Tween DoBeginAnimation() => Tween.Line().Call(() => Take()?.SetVisibleAsync(true).Forget()).Wait(_coverSeconds);

    protected override void DoBeginInstantly() => Take()?.SetVisibleImmediately(true);

    protected override Tween DoFinishAnimation() => Tween.Line().Call(() => _cover?.SetVisibleAsync(false).Forget()).Wait(_leaveSeconds);

    protected override void DoFinishInstantly() => _cover?.SetVisibleImmediately(false);

    private MetaGame.Transition? Take()
    {
        // Another one would leave this on the screen for good.
        if (_cover is { IsVisible: true })
            return _cover;
        _cover = _transitions.GetTransition(_covers);
        _cover?.SetSign(_transitions.Sign);
        _transitions.Sign = null;
        return _cover;
    }
}
