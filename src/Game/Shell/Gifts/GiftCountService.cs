using MetaGame;

namespace GamesStartScene;

/// <summary>Tells how many gifts wait to be used.</summary>
public sealed class GiftCountService : Component
{
    [Inject] private RewardsRuntimeService _rewardsRuntimeService;

    public event Action<GiftCountArgs>? GiftCountRefreshed;

    public void Refresh() => GiftCountRefreshed?.Invoke(new GiftCountArgs(_rewardsRuntimeService.GetNewRewardCount()));
}
