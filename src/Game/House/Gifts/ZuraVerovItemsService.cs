using Utils.Motions;
using Zuraverov.Config.UserObjects;
using Zuraverov.Rewards;

namespace Zuraverov.Config;

/// <summary>Finds the things of the house that are won in games, by their names, and shows how far each has come.</summary>
public sealed class ZuraVerovItemsService : Component
{
    [FromScene] private SceneObject _house;
    [FromScene] private MotionGroup _motionGroup;
    [FromScene] private RewardsController _rewardsController;
    [FromScene] private LockedThing _lockedTemplate;
    [FromScene] private Material _lockedMaterial;
    [FromScene] private Material _appearMaterial;
    [Inject] private ZuraVerovItemsUserObject _userObject;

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
