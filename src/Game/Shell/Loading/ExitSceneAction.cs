using CoreUtils.Core;
using Quarn.Core.Asyncs;
using Utils.UI;
using Utils.UI.Dialogs;
using Utils.UI.Fade;
using Velko.LoadSystem;

namespace ScenesLoading;

/// <summary>Leaves the scene for another one, if the child really wants to.</summary>
public sealed class ExitSceneAction : ApplyAction
{
    [FromScene] private LoadingType loadingType;
    [FromScene] private string scene = "";
    [Inject] private LoadControllerBase _loadController;
    [Inject] private PauseFade _pauseFade;
    [Inject] private DialogBox _dialogBox;
    [Inject] private Messages _messages;

    public override void Apply() => Object.Promise(AskForExit);

    private async Promise AskForExit()
    {
        using var fade = await _pauseFade.Lock().HeldBy(this);
        if (await _dialogBox.ShowYesNo(_messages.exitGame.Text ?? "") == DialogBoxResult.Yes)
            _loadController.LoadScene(scene, loadingType);
    }
}
