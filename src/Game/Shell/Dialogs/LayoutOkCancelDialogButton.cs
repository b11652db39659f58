using Quarn.Dialogs;

namespace MetaGame.Dialogs;

public sealed class LayoutOkCancelDialogButton : LayoutDialogButton<DialogResult>;
