namespace CoreUtils.Core.Triggers;

/// <summary>Lets only these pass.</summary>
public class AllowTriggers : TriggersFilter
{
    [FromScene] public string[] triggers = [];

    public override bool CheckTrigger(string trigger) => triggers.Contains(trigger);
}
