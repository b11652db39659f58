namespace Zuraverov.Config;

/// <summary>Items that come into the house together, and their one place on the reward map.</summary>
public sealed class ZuraVerovRewardGroup : Asset
{
    public ZuraVerovRewardGroup() { }

    public ZuraVerovRewardGroup(string name) => AssetName = name;

    /// <summary>The floor of the house, counted from 1. Below 1 the camera doesn't fly there.</summary>
    [FromScene] public int stageIndex = 3;
    [FromScene] public bool moveCameraOnReward = true;

    /// <summary>Without a picture the group is placed at once, without a window.</summary>
    [FromScene] public Sprite? preview;
    [FromScene] public ZuraVerovItem?[] items = [];

    /// <summary>A won group waits on the reward map until the child takes it.</summary>
    [FromScene] public bool showGroupInRewardMap = true;

    /// <summary>Placed at once after the gift window, even with a place on the map.</summary>
    [FromScene] public bool autoReward;

    public bool Contains(string itemName) => Array.Exists(items, item => item != null && item.AssetName == itemName);
}
