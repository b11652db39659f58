namespace CoreUtils.Core.Triggers;

public delegate void TriggerEvent(TriggerListener sender, TriggerEventArgs args);

/// <summary>One object for all reports: read it during the call.</summary>
public class TriggerEventArgs
{
    public Component other;
}
