using MetaGame;
using MetaGame.Dialogs;
using Quarn.Bootstrap.Dialogs;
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
    [Inject] private IBootstrapDialogService _dialogs;
    [Inject] private ScenesSwitcher _scenesSwitcher;

    public async Promise LeaveGiftsAsync()
    {
        if (await _okCancelDialog.ShowDialog(_clearProgressLeaveGifts.Text ?? "") != DialogResult.Ok)
            return;
        await ForgetAsync(_userFilesConfigLegacy.LeaveRewards);
    }

    public async Promise RemoveAllAsync()
    {
        if (await _okCancelDialog.ShowDialog(_clearProgress.Text ?? "") != DialogResult.Ok)
            return;
        await ForgetAsync(_userFilesConfigLegacy.ClearProgress);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _cancelButton.Click += _ => Close();
        _leaveGifts.Click += _ => Object.Promise(LeaveGiftsAsync);
        _removeAllButton.Click += _ => Object.Promise(RemoveAllAsync);
    }

    private async Promise ForgetAsync(Action forget)
    {
        try
        {
            forget();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The progress can't be forgotten: {error.Message}");
            await _dialogs.Tell(Terms.Text("Oops")!, Terms.Text("DiskLocked")!);
            return;
        }
        Close();
        await Timeline.Delay(_reloadTimeout);
        _scenesSwitcher.RunLaunchScene();
    }
}
