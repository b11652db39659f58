using Zuraverov.Config.UserObjects;

namespace Zuraverov.Rewards;

/// <summary>Something that only a finished house has: all gifts stand in it.</summary>
public sealed class GameEndRewardActivator : Component
{
    [FromScene] private SceneObject _target;
    [Inject] private ZuraVerovItemsUserObject _userObject;

    protected override void OnEnabled() => _target.Active = _userObject.model.allRewardsGot;
}
