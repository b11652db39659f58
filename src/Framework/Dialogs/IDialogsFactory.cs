namespace Quarn.Bootstrap.Dialogs;

public interface IDialogsFactory
{
    DialogContainer<TDialogPayload, TDialogResult> Create<TDialog, TDialogPayload, TDialogResult>(DialogsAssetHandler assetHandler, TDialogPayload payload);
}
