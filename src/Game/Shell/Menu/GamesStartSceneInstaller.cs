using GamesStartScene;
using Quarn.Patterns.EventBus;

namespace MetaGame;

/// <summary>What the parts of the main menu share.</summary>
public sealed class GamesStartSceneInstaller : Installer
{
    [FromScene] private InteractionService _interactionService;
    [FromScene] private MainMenuUserSave _mainMenuUserSave;

    public override void InstallBindings()
    {
        Bind(new EventBus());
        Bind(_interactionService);
        Bind(_mainMenuUserSave);
    }
}
