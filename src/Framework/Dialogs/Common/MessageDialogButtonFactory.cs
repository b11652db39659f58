namespace Quarn.Bootstrap.Dialogs.Common;

/// <summary>Makes the buttons of a message below its own object.</summary>
public sealed class MessageDialogButtonFactory : Component
{
    [FromScene] private MessageDialogButton[] _prototypes = [];

    public MessageDialogButton Create(ButtonPayload payload)
    {
        var prototype = Array.Find(_prototypes, it => it.ButtonType == payload.ButtonType)
            ?? throw new ArgumentException($"There is no button of the type {payload.ButtonType}");
        var button = SceneObject.Copy(prototype, Object);
        button.DialogResult = payload.DialogResult;
        button.SetText(payload.Text);
        return button;
    }
}
