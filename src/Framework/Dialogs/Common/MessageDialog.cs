using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs.Common;

/// <summary>A title, a text and buttons. The cross and a tap beside the dialog answer Cancel.</summary>
public sealed class MessageDialog : Component, IDialogResult<DialogResult>, IDialogEntered<MessageDialogPayload>
{
    private readonly PromiseCompletionSource<DialogResult> _completion = new();
    [FromScene] private Text _title;
    [FromScene] private Text _message;
    [FromScene] private MessageDialogButtonFactory _buttonsFactory;
    [FromScene] private DialogButton _closeButton;

    public Promise<DialogResult> WaitResult() => _completion.promise;

    public void Cancel() => Answer(DialogResult.Cancel);

    public void Entered(MessageDialogPayload payload)
    {
        _title.Value = payload.Title;
        _message.Value = payload.Message;
        foreach (var button in payload.Buttons)
            _buttonsFactory.Create(button).Click += Answer;
        _closeButton.Click += Cancel;
    }

    private void Answer(DialogResult result)
    {
        // The first answer counts.
        if (!_completion.promise.IsCompleted)
            _completion.SetResult(result);
    }
}
