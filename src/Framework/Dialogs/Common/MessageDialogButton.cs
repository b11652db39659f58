namespace Quarn.Bootstrap.Dialogs.Common;

[Needs(typeof(DialogUIButton))]
public sealed class MessageDialogButton : Component
{
    [FromScene] private Text _text;
    [FromScene] private ButtonType _buttonType = ButtonType.Default;

    public event Action<DialogResult>? Click;

    public ButtonType ButtonType => _buttonType;

    public DialogResult DialogResult { get; set; }

    public void SetText(string text) => _text.Value = text;

    protected override void OnCreated() => Object.Get<DialogButton>()!.Click += () => Click?.Invoke(DialogResult);
}
