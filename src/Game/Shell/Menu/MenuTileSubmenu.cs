using MetaGame;
using Quarn.Core.Asyncs;
using Quarn.Core.CrossPromo;

namespace GamesStartScene;

/// <summary>A house that leads to a menu of its own. It may itself stand in such a menu, to which the way then leads back.</summary>
public sealed class MenuTileSubmenu : MenuButton
{
    [FromScene] private string _submenuId = "";
    [FromScene] private string _currentSubmenuId = "";
    [FromScene] private string _metagameTransition = "Metagame";
    [FromScene] private SubmenuMainSceneScenario? _scenario;
    [FromScene] private float _timeout = 0.5f;
    [Inject] private InteractionService _interactionService;
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private ICrossPromoService _crossPromoService;

    /// <summary>Opens the menu as a demonstration, without a finger.</summary>
    public void Run() => Object.Promise(RunAsync, true);

    /// <summary>Looks as if a finger rested on it.</summary>
    public void Activate() => Highlight(true);

    public void Deactivate() => Highlight(false);

    protected override void Tap() => Object.Promise(RunAsync, false);

    private async Promise RunAsync(bool tutorial)
    {
        _crossPromoService.IconVisible = false;
        _interactionService.SetInteraction(false);
        Highlight(true);
        PlayTap();
        await Timeline.Delay(_timeout);
        var args = new SubmenuMainSceneArgs("", tutorial, "", _currentSubmenuId, _currentSubmenuId == "" || _scenario == null ? null : _scenario.Args);
        _scenesSwitcher.LaunchSubmenu(_submenuId, _metagameTransition, args);
    }
}
