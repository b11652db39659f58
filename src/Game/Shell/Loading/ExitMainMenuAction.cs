using MetaGame;

namespace ScenesLoading;

/// <summary>Leaves the main menu for another menu, if the child really wants to.</summary>
public sealed class ExitMainMenuAction : ExitActionBase
{
    [FromScene] private string _submenuId = "RewardSubmenu";
    [FromScene] private string _metagameTransition = "Metagame";
    [Inject] private ScenesSwitcher _scenesSwitcher;

    protected override void Exit() => _scenesSwitcher.LaunchSubmenu(_submenuId, _metagameTransition, new SubmenuMainSceneArgs("", false, "", "", null));
}
