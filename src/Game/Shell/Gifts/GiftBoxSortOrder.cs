using GamesStartScene.Reward;

namespace GamesStartScene;

/// <summary>While its object is there, the village's gift box lies over the night of the ceremony.</summary>
public sealed class GiftBoxSortOrder : Component
{
    [FromScene] private int _enabledOrder;
    [FromScene] private int _disablesOrder;
    private RewardGiftSyncPoints? _giftSyncPoints;

    protected override void OnCreated() => _giftSyncPoints = Object.FindUp<RewardGiftSyncPoints>();

    protected override void OnEnabled() => SetOrder(_enabledOrder);

    protected override void OnDisabled() => SetOrder(_disablesOrder);

    private void SetOrder(int order)
    {
        // The scene may be ending, and the gift box with it.
        if (_giftSyncPoints != null && _giftSyncPoints.GiftBox != null)
            _giftSyncPoints.GiftBox.SetSortOrder(order);
    }
}
