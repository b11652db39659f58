namespace Quarn.Bootstrap.Dialogs.Common;

public sealed record MessageDialogPayload(string Title, string Message, ButtonPayload[] Buttons);

public sealed record ButtonPayload(string Text, ButtonType ButtonType, DialogResult DialogResult);
