namespace CoreUtils.Core.Triggers;

/// <summary>Decides whose touch counts.</summary>
public abstract class TriggerFilter : Component
{
    public abstract bool Filter(Component other);
}
