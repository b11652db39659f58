namespace Zuraverov.Config;

/// <summary>What one completed game grants.</summary>
public sealed class ZuraVerovReward : Asset
{
    [FromScene] public ZuraVerovRewardGroup[] groups = [];

    public IEnumerable<ZuraVerovItem> Items => groups.SelectMany(group => group.items).Where(item => item != null)!;
}
