namespace Quarn.Bootstrap.Dialogs;

public sealed class DialogsLoading : IDialogsLoading
{
    private readonly DialogLoadingView _loadingView;

    public DialogsLoading(DialogLoadingView loadingView)
    {
        _loadingView = loadingView;
        loadingView.Animator.SetValue(true);
    }

    public void Dispose() => _loadingView.Animator.HideAndDestroy();
}
