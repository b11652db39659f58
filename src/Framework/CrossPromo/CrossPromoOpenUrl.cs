using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.App;
using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Opens the page of one of our programs in the browser, for grown-ups only.</summary>
public sealed class CrossPromoOpenUrl(BuildInfo buildInfo, CrossPromoLoadService loadService, IBootstrapDialogService dialogService)
{
    // Shorter, the turning wheel would only flicker.
    private const float ShortestWait = 0.5f;

    /// <summary>The column of the shop that this build was made for, or of our own pages.</summary>
    private string Column => buildInfo.BuildStore == BuildStore.Unknown ? "CorvaneStore" : buildInfo.BuildStore.ToString();

    public async Promise OpenUrl(string appId)
    {
        if (await LoadUrls() is not { } urls)
        {
            await dialogService.Tell(Terms.Text("Oops")!, Terms.Text("NewsFailed")!);
            return;
        }
        string address = urls.Get(appId, Column);
        if (address.Length == 0)
            return;
        using var unlock = await dialogService.UnlockParentalDialog(ParentalMode.Always);
        if (unlock.Result == ParentalResult.Success)
            await dialogService.OpenPage(address);
    }

    private async Promise<CrossPromoSheet?> LoadUrls()
    {
        using var loading = await dialogService.ShowLoading().Held();
        var urls = loadService.LoadUrls();
        await Timeline.Delay(ShortestWait, unscaled: true);
        return await urls;
    }
}
