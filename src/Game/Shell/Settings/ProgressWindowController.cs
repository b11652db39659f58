using MetaGame;
using MetaGame.Dialogs;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Quarn.Dialogs;
using QuarnUser.UserSaves;

namespace GamesStartScene.Settings;

/// <summary>Forgets what the child has reached, with or without its gifts, and starts the program anew. Nothing goes without a question.</summary>
public sealed class ProgressWindowController : SettingsSubWindowController
{
    [FromScene] private LayoutRectPointerEvents _cancelButton;
    [FromScene] private LayoutRectPointerEvents _removeAllButton;
    [FromScene] private LayoutRectPointerEvents _leaveGifts;
    [FromScene] private Term _clearProgress;
    [FromScene] private Term _clearProgressLeaveGifts;
    [FromScene] private float _reloadTimeout = 0.1f;
    [FromScene] private LayoutOkCancelDialog _okCancelDialog;
    [Inject] private UserFilesConfigLegacy _userFilesConfigLegacy;
    [Inject] private ScenesSwitcher _scenesSwitcher;

    public async Promise LeaveGiftsAsync()
    {
        if (await _okCancelDialog.ShowDialog(_clearProgressLeaveGifts.Text ?? "") != DialogResult.Ok)
            return;
        _userFilesConfigLegacy.LeaveRewards();
        await RestartAsync();
    }

    public async Promise RemoveAllAsync()
    {
        if (await _okCancelDialog.ShowDialog(_clearProgress.Text ?? "") != DialogResult.Ok)
            return;
        _userFilesConfigLegacy.ClearProgress();
        await RestartAsync();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _cancelButton.Click += _ => Close();
        _leaveGifts.Click += _ => Object.Promise(LeaveGiftsAsync);
        _removeAllButton.Click += _ => Object.Promise(RemoveAllAsync);
    }

    private async Promise RestartAsync()
    {
        Close();
        await Timeline.Delay(_reloadTimeout);
        _scenesSwitcher.RunLaunchScene();
    }
}
