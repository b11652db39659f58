using Quarn.Core.Asyncs;
using Utils.Motions;
using Zuraverov.Common.SubGames;
using Zuraverov.Config.UserObjects;
using Zuraverov.Rewards;

namespace Zuraverov.Config;

/// <summary>Finds the things of the house that are won in games, by their names, and shows how far each has come.</summary>
public sealed class ZuraVerovItemsService : Component
{
    [FromScene] private SceneObject _house;
    [FromScene] private MotionGroup _motionGroup;
    [FromScene] private RewardsController _rewardsController;
    [FromScene] private SubGameScenarioExecutor _subGames;
    [FromScene] private LockedThing _lockedTemplate;
    [FromScene] private Material _lockedMaterial;
    [FromScene] private Material _appearMaterial;

    /// <summary>Time to see where one is.</summary>
    [FromScene] private float _rewardStartTimeout = 1.5f;
    [Inject] private ZuraVerovItemsUserObject _userObject;

    /// <summary>What was won and doesn't wait on the reward map comes in its box.</summary>
    public async Promise OpenGifts()
    {
        var waiting = Array.FindAll(_userObject.allGroups, IsInBox);
        if (waiting.Length == 0)
            return;
        await Timeline.Delay(_rewardStartTimeout);
        while (_subGames.isRunning)
            await Timeline.SkipFrame();
        // The child may have fetched it from the map by now.
        await _rewardsController.Reward(Array.FindAll(waiting, IsInBox));
    }

    // When all stands where the child has left it.
    protected override void OnStarted()
    {
        var things = new Dictionary<string, SceneObject>();
        AddThings(_house, things);
        foreach (var group in _userObject.allGroups)
            foreach (var item in group.items.OfType<ZuraVerovItem>())
                if (things.TryGetValue(item.AssetName, out var thing))
                    Bind(thing, item, isFirst: item == group.items[0]);
                else
                    Log.Error($"The gift {group.AssetName} holds {item.AssetName}, which the house doesn't have", this);
    }

    private bool IsInBox(ZuraVerovRewardGroup group)
    {
        var status = group.items.OfType<ZuraVerovItem>().Aggregate(~ZuraVerovItemStatus.None, (all, item) => all & _rewardsController.GetItemStatus(item.AssetName));
        bool waitsOnMap = group.showGroupInRewardMap && !group.autoReward && status.HasFlag(ZuraVerovItemStatus.Received);
        return status.HasFlag(ZuraVerovItemStatus.Owned) && !status.HasFlag(ZuraVerovItemStatus.Rewarded) && !waitsOnMap;
    }

    private static void AddThings(SceneObject top, Dictionary<string, SceneObject> things)
    {
        foreach (var child in top.Children)
        {
            things.TryAdd(child.Name, child);
            AddThings(child, things);
        }
    }

    private void Bind(SceneObject thing, ZuraVerovItem item, bool isFirst)
    {
        var locker = SceneObject.Copy(_lockedTemplate, thing);
        if (thing.Find<Picture>(inactive: true) is { } picture)
            locker.Cover(picture.Bounds);
        _motionGroup.InjectEntry(locker.entry);
        var binder = thing.Add<ZuraVerovItemBinder>();
        binder.Init(item, locker, _lockedMaterial, _appearMaterial, isFirst);
        _rewardsController.Add(binder);
    }
}
