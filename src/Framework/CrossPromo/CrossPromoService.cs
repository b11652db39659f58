using Quarn.Bootstrap;
using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.App;
using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>An icon in a corner of the main menu, and the offer and the list that it opens for parents. The news itself says how much of this there is.</summary>
public sealed class CrossPromoService(
    CrossPromoLoadService loadService,
    CrossPromoButtonFactory buttonFactory,
    IBootstrapDialogService dialogService,
    IParentalGateService parentalGate,
    IPromiseInvokerService promiseInvoker,
    CrossPromoOpenUrl openUrl,
    BuildInfo buildInfo) : ICrossPromoService
{
    // Shorter, the turning wheel would only flicker. Pictures that take longer arrive while the window is open.
    private const float ShortestWait = 0.5f;
    private const float LongestWait = 2;

    private CrossPromoPersistence? _persistence;
    private CrossPromoButton? _button;
    private bool _iconVisible;
    private bool _isAway;
    private int _sceneCounter;

    public CrossPromoSettings Settings { get; private set; } = CrossPromoSettings.Empty;

    public bool IconVisible
    {
        get => _iconVisible;
        set
        {
            _iconVisible = value;
            // Something else has taken over the screen, also from the question that a second finger has opened.
            _isAway = !value;
            if (_isAway)
                promiseInvoker.Invoker.CancelPromise<CrossPromoAppsPayload>(ShowForParents);
            SetIconVisible(value, 0);
        }
    }

    private bool IsOfferDue =>
        !(Settings.SkipFirstAppLaunch && _persistence!.LaunchCounter == 1)
        && IsWithin(_persistence!.LaunchCounter, Settings.AppLaunchCount)
        && IsWithin(_sceneCounter, Settings.SceneLaunchCount);

    public void Initialize()
    {
        _isAway = false;
        _sceneCounter++;
        if (_persistence == null)
        {
            _persistence = CrossPromoPersistence.Load();
            _persistence.LaunchCounter++;
            _persistence.Save();
        }
        if (loadService.HasServer)
            LoadAsync().Forget();
    }

    public async Promise RunMainMenuOfferScenario(bool showIcon)
    {
        if (!Settings.Enabled)
            return;
        int index = 0;
        if (IsOfferDue)
        {
            CrossPromoAnalytics.ReportShowOffer(buildInfo.BuildStore, CrossPromoAnalyticsOfferMode.Auto);
            index = await ShowOfferWindowInternalAsync(null);
        }
        SetIconVisible(showIcon, index);
    }

    public async Promise ShowOfferWindowAsync()
    {
        CrossPromoAnalytics.ReportShowOffer(buildInfo.BuildStore, CrossPromoAnalyticsOfferMode.WithButton);
        await ShowOfferWindowInternalAsync(null);
    }

    public async Promise ShowAppsWindowAsync()
    {
        CrossPromoAnalytics.ReportShowApps(buildInfo.BuildStore);
        await ShowAppsWindowInternalAsync(null);
    }

    private static bool IsWithin(int count, int most) => most < 0 || count <= most;

    private async Promise LoadAsync()
    {
        if (await loadService.LoadSettings() is not { } settings)
            return;
        Settings = settings;
        if (!Settings.Enabled)
            return;
        // So that nobody has to wait for them later.
        if (IsOfferDue)
            loadService.LoadApps(IconMode.Offer).Forget();
        loadService.LoadNames().Forget();
        loadService.LoadUrls().Forget();
    }

    private void SetIconVisible(bool value, int appIndex)
    {
        if (value && Settings.Enabled && !_isAway)
        {
            if (_button == null && (_button = buttonFactory.Create(Settings)) != null)
                _button.Click += payload => promiseInvoker.Invoker.Promise(ShowForParents, payload);
            if (_button != null)
                _button.LoadAndShow(appIndex);
        }
        else if (_button != null)
        {
            _button.HideAndDestroy();
            _button = null;
        }
    }

    private async Promise ShowForParents(CrossPromoAppsPayload payload)
    {
        if (_isAway)
            return;
        SetIconVisible(false, 0);
        int index = payload.Index;
        var unlock = await parentalGate.UnlockParental();
        using (await unlock.Held())
        {
            if (unlock.Result == ParentalResult.Success)
            {
                if (Settings.IconMode == IconMode.Offer)
                    index = await ShowOfferWindowInternalAsync(payload);
                else
                    await ShowAppsWindowInternalAsync(payload.Apps);
            }
        }
        SetIconVisible(true, index);
    }

    /// <param name="payload">None: the list is loaded first.</param>
    private async Promise<int> ShowOfferWindowInternalAsync(CrossPromoAppsPayload? payload)
    {
        using var blackout = await dialogService.ShowBlackout().Held();
        string[] apps = await PrepareAsync(IconMode.Offer, payload?.Apps);
        if (apps.Length == 0)
            return 0;
        var result = await dialogService.ShowCrossPromoOfferDialog(payload ?? new CrossPromoAppsPayload(apps, 0));
        if (result.DialogResult == DialogResult.Ok)
        {
            string app = apps[result.AppIndex];
            CrossPromoAnalytics.ReportOpenUrl(buildInfo.BuildStore, IconMode.Offer, app);
            await openUrl.OpenUrl(app);
        }
        return result.AppIndex;
    }

    private async Promise ShowAppsWindowInternalAsync(string[]? apps)
    {
        using var blackout = await dialogService.ShowBlackout().Held();
        apps = await PrepareAsync(IconMode.Apps, apps);
        if (apps.Length > 0)
            await dialogService.ShowCrossPromoAppsDialog(apps);
    }

    /// <summary>The list with its pictures. Empty when there is nothing in this language, or after a message when it can't be had.</summary>
    private async Promise<string[]> PrepareAsync(IconMode mode, string[]? apps)
    {
        using var loading = await dialogService.ShowLoading().Held();
        apps ??= await loadService.LoadApps(mode);
        if (apps == null)
            await dialogService.Tell(Terms.Text("Oops")!, Terms.Text("NewsFailed")!);
        if (apps is not { Length: > 0 })
            return [];
        var images = loadService.CacheImages(mode == IconMode.Offer ? CrossPromoImageType.Offer : CrossPromoImageType.Preview, apps);
        double start = Clock.RealNow;
        while (Clock.RealNow < start + (images.IsCompleted ? ShortestWait : LongestWait))
            await Promise.Yield();
        return apps;
    }
}
