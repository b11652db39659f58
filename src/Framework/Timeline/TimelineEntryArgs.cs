namespace Quarn.Core.Asyncs.Internal;

internal sealed class TimelineEntryArgs<T>(TimeMode mode, ulong expire, Action<T>? action, T args) : TimelineEntry(mode, expire)
{
    protected override void OnInvoke() => action?.Invoke(args);
}
