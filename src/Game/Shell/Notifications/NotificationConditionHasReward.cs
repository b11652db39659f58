using Zuraverov.Config;
using Zuraverov.Config.UserObjects;

namespace Utils.Notifications;

/// <summary>There are still things to be won for the doll house.</summary>
public sealed class NotificationConditionHasReward : NotificationConditionBase
{
    [FromScene] private ZuraVerovRewardOrder _rewardOrder;
    [FromScene] private ZuraVerovItemsUserObject _userObject;

    public override bool Check() => _rewardOrder.GetReward(_userObject) != null;
}
