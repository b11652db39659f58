using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

public sealed class DialogsService(
    IFirstBlackoutFactory firstBlackoutFactory,
    IBlackoutFactory blackoutFactory,
    ILoadingFactory loadingFactory,
    IDialogsFactory dialogsFactory,
    IDialogsAssetProvider dialogsAssetProvider,
    DialogSoundsContainer dialogSoundsContainer,
    Speaker speaker) : IDialogsService
{
    private readonly DialogsAssetsHandler _dialogsAssetsHandler = new(dialogsAssetProvider);

    public async Promise<TDialogResult> ShowDialog<TDialog, TDialogPayload, TDialogResult>(TDialogPayload payload)
    {
        var blackout = blackoutFactory.Create();
        // Held, so that neither an error nor the end of the caller's scene leaves the screen covered.
        using var heldBlackout = await blackout.Held();
        var handler = await _dialogsAssetsHandler.LoadDialogAsset(typeof(TDialog).Name);
        var dialog = dialogsFactory.Create<TDialog, TDialogPayload, TDialogResult>(handler, payload);
        using var heldDialog = await dialog.Held();
        blackout.Click += dialog.Cancel;
        speaker.PlayOnce(dialogSoundsContainer.PopupAppear);
        var result = await dialog.Run();
        speaker.PlayOnce(dialogSoundsContainer.PopupDisappear);
        return result;
    }

    public IDisposable ShowLoading() => new Disposables([blackoutFactory.Create(), loadingFactory.Create()]);

    public IDisposable ShowBlackout() => firstBlackoutFactory.Create();
}
