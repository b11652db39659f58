namespace CoreUtils.Core.Triggers;

public class TriggerFilterTags : TriggerFilter
{
    [FromScene] public string[] tags = [];

    public override bool Filter(Component other) => tags.Contains(other.Object.Tag);
}
