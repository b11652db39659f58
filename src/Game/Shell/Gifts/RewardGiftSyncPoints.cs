namespace GamesStartScene.Reward;

/// <summary>The way of the flying gift: from a house over a point in the air to where it opens.</summary>
public sealed class RewardGiftSyncPoints : Component
{
    [FromScene] private SceneObject _source;
    [FromScene] private SceneObject _middle;
    [FromScene] private SceneObject _target;
    [FromScene] private GiftBox _giftBox;

    public SceneObject Source => _source;

    public SceneObject Middle => _middle;

    public SceneObject Target => _target;

    public GiftBox GiftBox => _giftBox;

    public void SetSource(SceneObject source) => _source = source;
}
