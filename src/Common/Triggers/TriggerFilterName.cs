namespace CoreUtils.Core.Triggers;

public class TriggerFilterName : TriggerFilter
{
    [FromScene] public string[] names = [];

    public override bool Filter(Component other) => names.Contains(other.Object.Name);
}
