namespace Zuraverov.Config;

/// <summary>What one completed game grants.</summary>
public sealed class ZuraVerovReward : Asset
{
    public ZuraVerovReward() { }

    public ZuraVerovReward(string name) => AssetName = name;

    [FromScene] public ZuraVerovRewardGroup[] groups = [];

    public IEnumerable<ZuraVerovItem> Items => groups.SelectMany(group => group.items).Where(item => item != null)!;
}
