using CoreUtils.Core;
using MetaGame;
using Quarn.Core.Asyncs;
using Utils.UI;
using Utils.UI.Dialogs;
using Utils.UI.Fade;

namespace ScenesLoading;

/// <summary>Leaves the main menu for another menu, if the child really wants to.</summary>
public sealed class ExitMainMenuAction : ApplyAction
{
    [FromScene] private string _submenuId = "RewardSubmenu";
    [FromScene] private string _metagameTransition = "Metagame";
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private PauseFade _pauseFade;
    [Inject] private DialogBox _dialogBox;
    [Inject] private Messages _messages;

    public override void Apply() => Object.Promise(AskForExit);

    private async Promise AskForExit()
    {
        using var fade = await _pauseFade.Lock().HeldBy(this);
        if (await _dialogBox.ShowYesNo(_messages.exitGame.Text ?? "") == DialogBoxResult.Yes)
            _scenesSwitcher.LaunchSubmenu(_submenuId, _metagameTransition, new SubmenuMainSceneArgs("", false, "", "", null));
    }
}
