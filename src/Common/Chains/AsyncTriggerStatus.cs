namespace Velko.Asyncs;

public sealed class AsyncTriggerStatus
{
    public bool complete;
}
