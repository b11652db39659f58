namespace Quarn.Core.Asyncs.Internal;

internal abstract class TimelineEntry(TimeMode mode, ulong expire) : ActionToken
{
    public bool IsExpired(in CurrentTime now) => now.GetTime(mode) >= expire;

    public void Invoke()
    {
        OnInvoke();
        invoked = true;
    }

    protected abstract void OnInvoke();
}
