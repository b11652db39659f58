using GamesStartScene;
using MetaGame;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Submenus;

/// <summary>A yard with the houses in which things are made. They open their games themselves.</summary>
public sealed class CreativeGameSubmenuScenario : SubmenuMainSceneScenario
{
    // Whoever leaves loads another scene.
    private readonly PromiseCompletionSource<VoidType> _completion = new();
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private SingleExitMenu _exitMenu;
    [Inject] private InteractionService _interactionService;

    public override void OnInit()
    {
    }

    public override async Promise<VoidType> RunScenario()
    {
        _exitMenu.ShowFor(this, OnClickExit);
        return await _completion.promise;
    }

    private void OnClickExit()
    {
        _interactionService.SetInteraction(false);
        _scenesSwitcher.RunMainMenu(MainMenuArgs.EmptyArgs);
    }
}

public sealed class CreativeGameSubmenuInstaller : Installer
{
    [FromScene] private SubmenusFx _submenusFx;
    [FromScene] private InteractionService _interactionService;

    public override void InstallBindings() => BindFields();
}
