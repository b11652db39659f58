using CoreUtils.Core;
using Quarn.Core.Asyncs;
using Utils.UI;
using Utils.UI.Dialogs;
using Utils.UI.Fade;

namespace ScenesLoading;

/// <summary>Leaves, if the child really wants to.</summary>
public abstract class ExitActionBase : ApplyAction
{
    [Inject] private PauseFade _pauseFade;
    [Inject] private DialogBox _dialogBox;
    [Inject] private Messages _messages;

    public override void Apply() => Object.Promise(AskForExit);

    protected abstract void Exit();

    private async Promise AskForExit()
    {
        using var fade = await _pauseFade.Lock().HeldBy(this);
        if (await _dialogBox.ShowNoYes(_messages.exitGame.Text ?? "") == DialogBoxResult.Yes)
            Exit();
    }
}
