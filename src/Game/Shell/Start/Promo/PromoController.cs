using Metagame;
using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Core.CrossPromo;
using Utils.Analytics;

namespace StartScene;

/// <summary>
/// One of our other games on the title screen, if there is news of any. Its offer also opens by itself, once a play day,
/// and never again when the parents have seen the game's page.
/// </summary>
public sealed class PromoController : Component
{
    [FromScene] private DialogButton _button;
    [FromScene] private BoolAnimator _visibleAnimator;
    [FromScene] private CrossPromoImage _icon;
    [FromScene] private UserPromoObject _userPromoObject;
    [FromScene] private float _showDelay = 1;
    [FromScene] private int _showDaysInterval = 1;
    [Inject] private CrossPromoLoadService _loadService;
    [Inject] private CrossPromoOpenUrl _openUrl;
    [Inject] private IBootstrapDialogService _dialogService;
    [Inject] private DateTimeService _dateTimeService;
    [Inject] private TivvleAnalytics _analytics;
    private UserPromo? _promo;
    private bool _canShowPromo = true;

    private bool CanForcePromoToday =>
        _promo!.lastPromoShownDay < 0 || _dateTimeService.GetCurrentPlayDay() - _promo.lastPromoShownDay >= _showDaysInterval;

    public async Promise Setup()
    {
        if (!_userPromoObject.model.promosUnlocked || !_loadService.HasServer)
            return;
        var apps = await _loadService.LoadApps(IconMode.Offer) ?? [];
        _promo = apps.Select(_userPromoObject.GetOrAddUserPromo).FirstOrDefault(promo => !promo.completed);
        if (_promo == null || !_canShowPromo)
            return;
        _icon.SetApp(_promo.id);
        _visibleAnimator.SetValue(true);
        if (!CanForcePromoToday)
            return;
        await Timeline.Delay(_showDelay);
        if (!_canShowPromo)
            return;
        _analytics.PromoForceLaunch(_promo.id);
        if (await RunPromo(_promo))
            _analytics.PromoForceConversion(_promo.id);
    }

    /// <summary>The child plays: nothing opens any more.</summary>
    public void OnSceneEnd()
    {
        _canShowPromo = false;
        _visibleAnimator.SetValue(false);
    }

    public void ActivatePromos() => _userPromoObject.UnlockPromos();

    protected override void OnCreated() => _button.Click += () => Object.Promise(RunByButton);

    private async Promise RunByButton()
    {
        _analytics.PromoButtonLaunch(_promo!.id);
        if (await RunPromo(_promo))
            _analytics.PromoButtonConversion(_promo.id);
    }

    private async Promise<bool> RunPromo(UserPromo promo)
    {
        // The button could open it as well while it waits.
        _canShowPromo = false;
        _userPromoObject.OnShowPromo(promo.id, _dateTimeService.GetCurrentPlayDay());
        var answer = await _dialogService.ShowCrossPromoOfferDialog(new CrossPromoAppsPayload([promo.id], 0));
        if (answer.DialogResult != DialogResult.Ok || !await _openUrl.OpenUrl(promo.id))
            return false;
        _userPromoObject.OnStoreConversion(promo.id);
        _visibleAnimator.SetValue(false);
        return true;
    }
}
