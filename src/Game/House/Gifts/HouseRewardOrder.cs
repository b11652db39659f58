namespace Zuraverov.Config;

/// <summary>The gifts of the doll house, one line each.</summary>
public sealed class HouseRewardOrder : ZuraVerovRewardOrder
{
    [FromScene] private Gift[] _gifts = [];

    protected override void OnLoaded() => rewardOrder = [.. _gifts.Select(gift => new ZuraVerovReward(gift.Name)
    {
        groups =
        [
            new ZuraVerovRewardGroup(gift.Name)
            {
                stageIndex = gift.Floor,
                preview = gift.Picture,
                autoReward = gift.Box,
                items = [.. gift.Things.Select(name => new ZuraVerovItem(name))],
            },
        ],
    })];

    /// <param name="Floor">Of the house, the lowest is 1.</param>
    /// <param name="Things">Come into the house together.</param>
    /// <param name="Box">It is opened as soon as the child comes into the house. The others wait on the reward map.</param>
    private sealed record Gift(string Name, int Floor, Sprite? Picture, string[] Things, bool Box)
    {
        public Gift() : this("", 1, null, [], false) { }
    }
}
