using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Quarn.Dialogs;

/// <summary>
/// The base of dialogs that stand in a scene. Derived ones fill themselves from `args` in OnShow and call Complete with the answer.
/// </summary>
[Needs(typeof(BoolAnimator))]
public abstract class DialogBehaviour<TResult, TArgs> : Component, IDialogVisibleEvent
{
    [FromScene] private bool _asyncHide;
    private PromiseCompletionSource<TResult>? _completionSource;
    private object? _syncLock;

    public event DialogsVisibleEvent? visibleChanged;

    /// <summary>Of the present or last show.</summary>
    protected TArgs args { get; private set; } = default!;

    private BoolAnimator Animator => Object.Get<BoolAnimator>()!;

    public Promise<TResult> ShowDialog(TArgs dialogArgs) => ShowDialog(dialogArgs, immediately: false);

    /// <summary>One at a time: whoever still waits for an earlier show gets no answer.</summary>
    public async Promise<TResult> ShowDialog(TArgs dialogArgs, bool immediately)
    {
        Complete(default!);
        args = dialogArgs;
        OnShow();
        if (immediately)
            Animator.SetValueImmediately(true);
        else
            Animator.SetValue(true);
        object syncLock = _syncLock = new();
        visibleChanged?.Invoke(this, new DialogsVisibleEventArgs(syncLock, true));
        // Held, because a caller that is ended while it waits must not leave the dialog on the screen.
        using var shown = await new DisposableCallback(() => Close(syncLock)).HeldBy(this);
        var result = await OnRun();
        if (_asyncHide)
            await Animator.SetValueAsync(false);
        return result;
    }

    protected virtual void OnShow() { }

    protected virtual void OnHide() { }

    /// <summary>The dialog's work while it is open. As it comes it waits for Complete.</summary>
    protected virtual async Promise<TResult> OnRun()
    {
        _completionSource = new PromiseCompletionSource<TResult>();
        return await _completionSource.promise;
    }

    /// <summary>Answers; ignored while nobody waits for an answer.</summary>
    protected void Complete(TResult result) => PromiseCompletionSource.SafeCompleteAndNull(ref _completionSource, result);

    private void Close(object syncLock)
    {
        // Its scene has ended while it was open.
        if (this == null)
            return;
        // Else the next show has begun while this one was still on its way out.
        if (syncLock == _syncLock)
        {
            _completionSource = null;
            Animator.SetValue(false);
        }
        visibleChanged?.Invoke(this, new DialogsVisibleEventArgs(syncLock, false));
        OnHide();
    }
}
