using Quarn.Dialogs;

namespace MetaGame.Dialogs;

/// <summary>Asks something before it is done. Each button below it ends it with its own answer.</summary>
public sealed class LayoutOkCancelDialog : DialogBehaviour<DialogResult, string>
{
    [FromScene] private Text _text;

    protected override void OnCreated()
    {
        foreach (var button in Object.FindAll<LayoutOkCancelDialogButton>())
            button.Click += Complete;
    }

    protected override void OnShow()
    {
        base.OnShow();
        _text.Value = args;
    }
}
