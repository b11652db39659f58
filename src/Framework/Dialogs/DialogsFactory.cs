namespace Quarn.Bootstrap.Dialogs;

/// <summary>Makes dialogs above everything that stands under the dialogs' root already.</summary>
public sealed class DialogsFactory(SceneObject dialogsTransform) : IDialogsFactory
{
    public DialogContainer<TDialogPayload, TDialogResult> Create<TDialog, TDialogPayload, TDialogResult>(
        DialogsAssetHandler assetHandler, TDialogPayload payload) =>
        new(SceneObject.Copy(assetHandler.Asset!, dialogsTransform), assetHandler, payload);
}
