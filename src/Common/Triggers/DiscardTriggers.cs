namespace CoreUtils.Core.Triggers;

/// <summary>Lets all pass but these.</summary>
public class DiscardTriggers : TriggersFilter
{
    [FromScene] public string[] triggers = [];

    public override bool CheckTrigger(string trigger) => !triggers.Contains(trigger);
}
