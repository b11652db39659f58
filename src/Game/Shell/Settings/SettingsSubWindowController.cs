using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Settings;

/// <summary>A smaller window over the settings. It closes by its cross and by a tap beside it.</summary>
[OwnScenesOnly]
public abstract class SettingsSubWindowController : Component
{
    [FromScene] private LayoutRectPointerEvents _closeButton;
    [FromScene] private BoolAnimator _visibleAnimator;
    [FromScene] private SettingsSubWindowBlackout _blackout;
    private PromiseCompletionSource? _completion;

    /// <summary>Until it is closed.</summary>
    public async Promise ShowDialog()
    {
        OnShow();
        _completion = new PromiseCompletionSource();
        SetVisible(true);
        await _completion.promise;
        SetVisible(false);
    }

    public void Close()
    {
        OnClose();
        PromiseCompletionSource.SafeCompleteAndNull(ref _completion);
    }

    protected override void OnCreated()
    {
        _closeButton.Click += _ => Close();
        _blackout.Click += Close;
    }

    protected virtual void OnShow()
    {
    }

    protected virtual void OnClose()
    {
    }

    protected virtual void SetVisible(bool value)
    {
        _visibleAnimator.SetValue(value);
        _blackout.SetVisible(value);
    }
}
