namespace Quarn.Core.Asyncs.Internal;

/// <summary>One clock and what is due by it.</summary>
internal sealed class TimelineInternal
{
    private readonly List<TimelineEntry> _entries = [];
    private CurrentTime _time;

    public ActionToken Post<T>(int frames, Action<T>? action, T args) => Add(TimeMode.Frames, (ulong)Math.Max(frames, 0), action, args);

    public ActionToken Post<T>(float delay, Action<T>? action, T args, bool unscaled) =>
        Add(unscaled ? TimeMode.Unscaled : TimeMode.Scaled, CurrentTime.FromSeconds(delay), action, args);

    /// <summary>What is due at the same time is done newest first; what is added meanwhile waits for the next time.</summary>
    public void Update()
    {
        _time += new CurrentTime(CurrentTime.FromSeconds(Clock.Delta), CurrentTime.FromSeconds(Clock.RealDelta), 1);
        for (int i = _entries.Count - 1; i >= 0; i--)
        {
            var entry = _entries[i];
            if (!entry.cancelled && !entry.IsExpired(_time))
                continue;
            _entries.RemoveAt(i);
            if (!entry.cancelled)
                Guard.Run(static due => due.Invoke(), entry);
        }
    }

    private ActionToken Add<T>(TimeMode mode, ulong delay, Action<T>? action, T args)
    {
        var entry = new TimelineEntryArgs<T>(mode, _time.GetTime(mode) + delay, action, args);
        _entries.Add(entry);
        return entry;
    }
}
