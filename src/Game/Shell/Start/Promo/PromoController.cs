using Localization;
using Metagame;
using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Core;
using Quarn.Core.App;
using Quarn.Core.Asyncs;
using Utils.Analytics;

namespace StartScene;

/// <summary>
/// Another game of ours on the title screen. Its offer also opens by itself, once a play day, and never again when the parents
/// have seen the game's page.
/// </summary>
public sealed class PromoController : Component
{
    [FromScene] private PromoConfig _promoConfig;
    [FromScene] private DialogButton _button;
    [FromScene] private BoolAnimator _visibleAnimator;
    [FromScene] private PromoDialog _dialog;
    [FromScene] private UserPromoObject _userPromoObject;
    [FromScene] private float _showDelay = 1;
    [FromScene] private int _showDaysInterval = 1;
    [Inject] private LocalizationController _localization;
    [Inject] private IBootstrapDialogService _dialogService;
    [Inject] private DateTimeService _dateTimeService;
    [Inject] private TivvleAnalytics _analytics;
    private string _link = "";
    private bool _canShowPromo = true;

    private bool IsPromoEnabled =>
        _link.Length > 0 && _localization.IsRussian() && _userPromoObject.PromosUnlocked && !_userPromoObject.IsPromoCompleted(_promoConfig.Id);

    private bool CanForcePromoToday => _userPromoObject.GetLastPromoShownDay(_promoConfig.Id) is var day
        && (day < 0 || _dateTimeService.GetCurrentPlayDay() - day >= _showDaysInterval);

    public async Promise Setup()
    {
        if (_promoConfig.HasLinks)
            _link = _promoConfig.GetLink(QuarnPlatformExtension.GetCurrentPlatform());
        if (!_canShowPromo)
            return;
        _visibleAnimator.SetValue(IsPromoEnabled);
        if (!CanForcePromoToday)
            return;
        await Timeline.Delay(_showDelay);
        if (!_canShowPromo || !IsPromoEnabled)
            return;
        _analytics.PromoForceLaunch(_promoConfig.Id);
        if (await RunPromo())
            _analytics.PromoForceConversion(_promoConfig.Id);
    }

    /// <summary>The child plays: nothing opens any more.</summary>
    public void OnSceneEnd()
    {
        _canShowPromo = false;
        _visibleAnimator.SetValue(false);
    }

    public void ActivatePromos() => _userPromoObject.UnlockPromos();

    protected override void OnCreated()
    {
        _button.Click += () => Object.Promise(RunByButton);
        Terms.Changed += OnLocalizationChanged;
    }

    protected override void OnDestroyed() => Terms.Changed -= OnLocalizationChanged;

    private void OnLocalizationChanged() => _visibleAnimator.SetValue(IsPromoEnabled);

    private async Promise RunByButton()
    {
        _analytics.PromoButtonLaunch(_promoConfig.Id);
        if (await RunPromo())
            _analytics.PromoButtonConversion(_promoConfig.Id);
    }

    private async Promise<bool> RunPromo()
    {
        // The button could open it as well while it waits.
        _canShowPromo = false;
        _userPromoObject.OnShowPromo(_promoConfig.Id, _dateTimeService.GetCurrentPlayDay());
        if (!await _dialog.ShowDialog(default))
            return false;
        _userPromoObject.OnStoreConversion(_promoConfig.Id);
        _visibleAnimator.SetValue(false);
        await _dialogService.OpenPage(_link);
        return true;
    }
}
