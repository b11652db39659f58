using Quarn.Controls.Layout;

namespace GamesStartScene.Reward;

/// <summary>Keeps the flying gift on its way, while the village may still glide below it. The animation says how far it has come.</summary>
public sealed class RewardGiftSyncPosition : Component, ILayoutInit, ILayoutLateUpdate
{
    [FromScene] private bool _enableSync;
    [FromScene] private float _amount;

    // Another place, and how strongly it draws the gift away from its path.
    [FromScene] private SceneObject _offsetPosition;
    [FromScene] private float _offsetAmount;
    private RewardGiftSyncPoints? _giftSyncPoints;

    public void LayoutInit(ILayoutRect parent, InitLayoutArgs args) => _giftSyncPoints = Object.FindUp<RewardGiftSyncPoints>();

    public void LayoutLateUpdate(ILayoutRect parent, LateUpdateLayoutArgs args, LayoutUpdateResult result)
    {
        if (!_enableSync || _giftSyncPoints is not { } way)
            return;
        var place = _amount < 0.5f
            ? Vector3.Lerp(way.Source.Position, way.Middle.Position, Math.Clamp(2 * _amount, 0, 1))
            : Vector3.Lerp(way.Middle.Position, way.Target.Position, Math.Clamp(2 * (_amount - 0.5f), 0, 1));
        Object.Position = Vector3.Lerp(place, _offsetPosition.Position, Math.Clamp(_offsetAmount, 0, 1));
        result.ForceUpdateLayout();
    }
}
