using GamesStartScene;
using GamesStartScene.Reward;
using MetaGame.Tutorials;
using Quarn.Patterns.EventBus;

namespace MetaGame;

/// <summary>What the parts of the main menu share.</summary>
public sealed class GamesStartSceneInstaller : Installer
{
    [FromScene] private InteractionService _interactionService;
    [FromScene] private GiftBox _giftBox;
    [FromScene] private MainMenuUserSave _mainMenuUserSave;
    [FromScene] private RewardScenario _rewardScenario;
    [FromScene] private MainMenuTutorialScenario? _tutorialScenario;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
    }
}
