using GamesStartScene;
using MetaGame.Tutorials;
using Quarn.Patterns.EventBus;

namespace Submenus;

/// <summary>What the parts of a menu of letters share.</summary>
public class SelectLetterSubmenuInstaller : Installer
{
    [FromScene] private SubmenusFx _submenusFx;
    [FromScene] private InteractionService _interactionService;
    [FromScene] private SubMenuTutorialScenario? _tutorialScenario;

    public override void InstallBindings()
    {
        Bind(new EventBus());
        Bind(_submenusFx);
        Bind(_interactionService);
        Bind(_tutorialScenario);
    }
}
