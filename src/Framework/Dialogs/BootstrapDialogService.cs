using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Core.CrossPromo;

namespace Quarn.Bootstrap.Dialogs;

public sealed class BootstrapDialogService(IDialogsService dialogsService) : IBootstrapDialogService
{
    private bool _isParentalPassed;

    public bool IsParentalUnlock(ParentalMode mode) =>
        _isParentalPassed || mode == ParentalMode.None || (mode == ParentalMode.IOSOnly && Device.Platform != "iOS");

    public async Promise<ParentalUnLock> UnlockParentalDialog(ParentalMode mode)
    {
        if (IsParentalUnlock(mode))
            return new ParentalUnLock(ParentalResult.Success);
        var unlock = new ParentalUnLock(await dialogsService.ShowDialog<ParentalDialog, ParentalMode, ParentalResult>(mode));
        if (unlock.Result == ParentalResult.Success)
        {
            _isParentalPassed = true;
            unlock.Disposing += () => _isParentalPassed = false;
            ParentalSceneUnLock.CreateParentalSceneUnLock(unlock);
        }
        return unlock;
    }

    public Promise<DialogResult> ShowMessage(MessageDialogPayload payload) =>
        dialogsService.ShowDialog<MessageDialog, MessageDialogPayload, DialogResult>(payload);

    public Promise<CrossPromoOfferDialogResult> ShowCrossPromoOfferDialog(CrossPromoAppsPayload payload) =>
        dialogsService.ShowDialog<CrossPromoOfferDialog, CrossPromoAppsPayload, CrossPromoOfferDialogResult>(payload);

    public async Promise ShowCrossPromoAppsDialog(string[] apps) => await dialogsService.ShowDialog<CrossPromoAppsDialog, string[], VoidType>(apps);

    public IDisposable ShowLoading() => dialogsService.ShowLoading();

    public IDisposable ShowBlackout() => dialogsService.ShowBlackout();
}
