using Quarn.Core.Asyncs;

namespace Quarn.Game.LearnWrite;

public sealed class WriteTargetPartAnimator : Component
{
    [FromScene] private string _visible = "Visible";
    [FromScene] private string _finish = "Finish";
    [FromScene] private string _autoComplete = "AutoComplete";
    [FromScene] private string _showState = "Show";
    [FromScene] private string _finishState = "Finish";
    [FromScene] private SplinePathDrawer _pathDrawer;
    [FromScene] private Animator _animator;

    public async Promise Show()
    {
        _pathDrawer.Initialize();
        _pathDrawer.GeneratePath();
        _pathDrawer.ShowAnimation();
        _animator.Set(_visible, true);
        await _animator.WaitStateFinishAsync(_showState);
    }

    public async Promise Finish()
    {
        _animator.Set(_finish, true);
        await _animator.WaitStateFinishAsync(_finishState);
    }

    public void AutoComplete() => _animator.Trigger(_autoComplete);
}
