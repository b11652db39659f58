using Quarn.Bootstrap;
using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Core.CrossPromo;

namespace GamesStartScene.Settings;

/// <summary>The parents' settings, behind a question that small children can't answer.</summary>
[OwnScenesOnly]
public sealed class SettingsWindowController : Component
{
    [FromScene] private LayoutRectPointerEvents _settingsButton;
    [FromScene] private LayoutRectPointerEvents _closeButton;
    [FromScene] private LayoutRectPointerEvents _blackoutButton;
    [FromScene] private BoolAnimator _visibleAnimator;
    [FromScene] private BoolAnimator _blackoutAnimator;
    [FromScene] private SettingsSubWindowBlackout _subWindowBlackout;
    [Inject] private ICrossPromoService _crossPromoService;
    [Inject] private IParentalGateService _parentalGateService;
    private readonly Standing _standing = new();
    private PromiseCompletionSource? _closeClick;

    /// <summary>The whole visit: the question, the window, until it is closed.</summary>
    public async Promise ShowSettingsWindow()
    {
        _crossPromoService.IconVisible = false;
        var unlock = await _parentalGateService.UnlockParental();
        using var held = await unlock.HeldBy(this);
        if (unlock.Result == ParentalResult.Success)
        {
            SetVisible(true);
            _closeClick = new PromiseCompletionSource();
            await _closeClick.promise;
            SetVisible(false);
        }
        _crossPromoService.IconVisible = true;
    }

    protected override void OnCreated()
    {
        _settingsButton.Click += _ => Object.Promise(ShowSettingsWindow);
        _closeButton.Click += _ => Close();
        _blackoutButton.Click += _ =>
        {
            if (_standing.IsFirm)
                Close();
        };
        // Two nights one over the other would be too dark. Two fingers may have closed this window under a smaller one.
        _subWindowBlackout.VisibleChanged += visible => _blackoutAnimator.SetValue(!visible && _visibleAnimator.boolValue);
    }

    private void Close() => PromiseCompletionSource.SafeCompleteAndNull(ref _closeClick);

    private void SetVisible(bool value)
    {
        _visibleAnimator.SetValue(value);
        _blackoutAnimator.SetValue(value);
        _standing.Begin();
    }
}
