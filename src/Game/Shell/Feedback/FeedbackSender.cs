using Quarn.Bootstrap.Dialogs;
using Quarn.Controls.Layout;
using QuarnUser.UserSaves;
using Utils.UI;

namespace StartScene;

/// <summary>Lets parents write a letter, sends it with the saves, and says whether it went.</summary>
public sealed class FeedbackSender : Component
{
    [FromScene] private LayoutRectPointerEvents? _button;
    [FromScene] private FeedbackWindow _feedbackWindow;
    [Inject] private FeedbackConfig _feedbackConfig;
    [Inject] private UserFilesConfigLegacy _userFiles;
    [Inject] private IBootstrapDialogService _dialogs;
    [Inject] private Messages _messages;

    public async Task WriteLetter()
    {
        var result = await _feedbackWindow.ShowDialog();
        if (result.status != FeedbackStatus.Ok)
            return;
        bool isSent;
        using (_dialogs.ShowLoading())
            isSent = await _feedbackConfig.Send(result.message.email, result.message.subject, result.message.Format(), _userFiles.CreateDumpAttachment());
        await _dialogs.Tell(Terms.Text("WriteToUs")!, (isSent ? _messages.feedbackOk : _messages.feedbackError).Text!);
    }

    protected override void OnCreated()
    {
        if (_button != null)
            _button.Click += async _ => await WriteLetter();
    }
}
