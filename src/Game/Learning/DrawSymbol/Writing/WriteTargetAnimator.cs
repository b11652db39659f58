using Quarn.Core.Asyncs;

namespace Quarn.Game.LearnWrite;

public sealed class WriteTargetAnimator : Component
{
    [FromScene] private bool _lowercase;
    [FromScene] private string _visible = "Visible";
    [FromScene] private string _finishLowercase = "FinishLowercase";
    [FromScene] private string _finishUppercase = "FinishUppercase";
    [FromScene] private string _hideState = "Hide";
    [FromScene] private string _showState = "Show";
    [FromScene] private string _finishLowercaseState = "FinishLowercase";
    [FromScene] private string _finishUppercaseState = "FinishUppercase";
    [FromScene] private Animator _animator;

    public async Promise Show()
    {
        _animator.Set(_visible, true);
        await _animator.WaitStateFinishAsync(_showState);
    }

    public async Promise Hide()
    {
        _animator.Set(_visible, false);
        await _animator.WaitStateFinishAsync(_hideState);
    }

    public async Promise Finish()
    {
        _animator.Trigger(_lowercase ? _finishLowercase : _finishUppercase);
        await _animator.WaitStateFinishAsync(_lowercase ? _finishLowercaseState : _finishUppercaseState);
    }
}
