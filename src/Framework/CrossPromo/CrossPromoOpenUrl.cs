using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Opens the page of one of our programs in the browser, for grown-ups only.</summary>
public sealed class CrossPromoOpenUrl(CrossPromoLoadService loadService, IBootstrapDialogService dialogService)
{
    // Other columns hold the pages of shops for phones.
    private const string Column = "CorvaneStore";

    /// <returns>Whether it was opened.</returns>
    public async Promise<bool> OpenUrl(string appId)
    {
        if (await LoadUrls() is not { } urls)
        {
            await dialogService.ShowMessage(new MessageDialogPayload(
                Terms.Text("Oops")!, Terms.Text("NewsFailed")!, [new ButtonPayload(Terms.Text("Ok")!, ButtonType.Green, DialogResult.Ok)]));
            return false;
        }
        string address = urls.Get(appId, Column);
        if (address.Length == 0)
            return false;
        using var unlock = await dialogService.UnlockParentalDialog(ParentalMode.Always);
        if (unlock.Result != ParentalResult.Success)
            return false;
        Device.Open(address);
        return true;
    }

    private async Promise<CrossPromoSheet?> LoadUrls()
    {
        using var loading = await dialogService.ShowLoading().Held();
        return await loadService.LoadUrls();
    }
}
