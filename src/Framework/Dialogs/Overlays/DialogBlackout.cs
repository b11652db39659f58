namespace Quarn.Bootstrap.Dialogs;

public sealed class DialogBlackout : IDialogsBlackout
{
    private readonly DialogBlackoutView _blackoutView;
    private readonly Standing _standing = new();

    public DialogBlackout(DialogBlackoutView blackoutView)
    {
        _blackoutView = blackoutView;
        blackoutView.Animator.SetValue(true);
        blackoutView.Button.Click += () =>
        {
            if (_standing.IsFirm)
                Click?.Invoke();
        };
    }

    public event Action? Click;

    public void Dispose() => _blackoutView.Animator.HideAndDestroy();
}
