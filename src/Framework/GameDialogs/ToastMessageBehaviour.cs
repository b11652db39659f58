namespace Quarn.Dialogs;

public class ToastMessageBehaviour : ToastBehaviour<ToastMessageArgs>
{
    [FromScene] private Text _text;

    protected override void OnShow()
    {
        base.OnShow();
        _text.Value = args.message;
    }
}

public sealed record ToastMessageArgs(float duration, string message) : ToastArgsBase(duration);
