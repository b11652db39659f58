using System.Diagnostics;
using System.Globalization;

namespace QuarnDebug;

/// <summary>
/// For developers: adds up the time of named sections between Record and Finish.
/// <code>using (profiler.StartSession("paths")) …</code>
/// </summary>
public sealed class PoorManProfiler(IPoorManStatisticsReporter reporter)
{
    private readonly PoorManSessionsCollector _collector = new();
    private Stopwatch? _stopwatch;

    public void Record() => _stopwatch = Stopwatch.StartNew();

    /// <summary>Costs nothing while nobody records.</summary>
    public IDisposable StartSession(string name) => _stopwatch == null ? PoorManNoSession.instance : new PoorManProfileSession(name, _collector, _stopwatch);

    public void Finish()
    {
        _stopwatch?.Stop();
        _stopwatch = null;
        reporter.Report(_collector);
        _collector.Clear();
    }
}

public sealed class PoorManProfileSession(string name, PoorManSessionsCollector collector, Stopwatch stopwatch) : IDisposable
{
    private readonly TimeSpan _start = stopwatch.Elapsed;

    public void Dispose() => collector.Report(name, stopwatch.Elapsed - _start);
}

public sealed class PoorManNoSession : IDisposable
{
    public static readonly PoorManNoSession instance = new();

    public void Dispose() { }
}

public sealed class PoorManSessionsCollector
{
    private readonly Dictionary<string, PoorManSessionStatistics> _sessions = [];

    public void Report(string sessionName, TimeSpan elapsedTime)
    {
        var before = _sessions.GetValueOrDefault(sessionName);
        _sessions[sessionName] = new(before.sessionsCount + 1, before.totalTime + elapsedTime);
    }

    public Dictionary<string, PoorManSessionStatistics> GetSessions() => new(_sessions);

    public void Clear() => _sessions.Clear();
}

public readonly record struct PoorManSessionStatistics(int sessionsCount, TimeSpan totalTime);

public interface IPoorManStatisticsReporter
{
    void Report(PoorManSessionsCollector collector);
}

/// <summary>A line of the log for each section, the slowest first.</summary>
public sealed class PoorManStatisticsReporterLog : IPoorManStatisticsReporter
{
    public void Report(PoorManSessionsCollector collector)
    {
        foreach (var (name, session) in collector.GetSessions().OrderByDescending(entry => entry.Value.totalTime))
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"{name}: {session.sessionsCount:000} calls, {session.totalTime.TotalMilliseconds:0000.00}ms"));
    }
}
