namespace CoreUtils.Core.Triggers;

/// <summary>May keep an animator from hearing of a trigger.</summary>
public abstract class TriggersFilter : Component
{
    [FromScene] public bool active = true;

    public abstract bool CheckTrigger(string trigger);
}
