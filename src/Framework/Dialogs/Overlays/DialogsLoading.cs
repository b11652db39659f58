using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

public sealed class DialogsLoading : IDialogsLoading
{
    private readonly DialogLoadingView _loadingView;

    public DialogsLoading(DialogLoadingView loadingView)
    {
        _loadingView = loadingView;
        loadingView.Animator.SetValue(true);
    }

    public void Dispose()
    {
        if (_loadingView != null)
            _loadingView.Object.Promise(HideAndDestroy);
    }

    private async Promise HideAndDestroy()
    {
        await _loadingView.Animator.SetValueAsync(false);
        _loadingView.Object.Destroy();
    }
}
