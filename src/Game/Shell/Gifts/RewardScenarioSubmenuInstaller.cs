using Metagame.Audio;
using Submenus;

namespace GamesStartScene.Reward;

/// <summary>In a smaller menu gifts come out of its own games.</summary>
public sealed class RewardScenarioSubmenuInstaller : Installer
{
    [FromScene] private SelectLetterGameSubmenuScenario _locations;
    [FromScene] private GiftCountService _giftCountService;
    [FromScene] private GiftBox _giftBox;
    [FromScene] private AudioMapService _audioMapService;

    public override void InstallBindings()
    {
        Bind(_giftCountService);
        Bind(_giftBox);
        Bind(_locations);
        Bind(new EmptyScroll());
        Bind(_audioMapService);
    }
}
