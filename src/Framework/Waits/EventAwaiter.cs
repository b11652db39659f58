namespace Quarn.Core.Asyncs;

/// <summary>One wait for a named event. Await its State, read before the event comes.</summary>
public sealed class EventAwaiter
{
    public AsyncAwaiter? State { get; private set; } = new();

    public void Invoke()
    {
        var state = State;
        State = null;
        state?.Complete();
    }
}
