namespace Velko.Asyncs;

/// <summary>What a polling step and its function tell each other.</summary>
public sealed class AsyncStateInfo
{
    /// <summary>Set it to end the step.</summary>
    public bool IsComplete;

    public bool IsTerminated;
}
