using Quarn.Controls.Layout;

namespace GamesStartScene.Reward;

/// <summary>In the main menu gifts come out of the games' houses.</summary>
public sealed class RewardScenarioMainMenuInstaller : Installer
{
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private MiniGamesTiles _locations;
    [FromScene] private GiftCountService _giftCountService;

    public override void InstallBindings()
    {
        Bind(_giftCountService);
        Bind(new MainMenuGamesScroll(_layoutScroll, _locations));
        Bind(new MainMenuGamesLocations(_locations));
    }
}
