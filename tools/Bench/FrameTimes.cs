using System.Diagnostics;

namespace Bench;

/// <summary>How long frames take, once everything is warm.</summary>
internal sealed class FrameTimes
{
    // The runtime needs some time, not some frames, until it has made all code fast.
    private const double WarmSeconds = 1.5;
    private const int Counted = 600;

    private readonly long _begin = Stopwatch.GetTimestamp();
    private readonly List<double> _milliseconds = [];
    private long _start;

    public bool WantsMore => _milliseconds.Count < Counted;

    public double Median => _milliseconds.Order().ElementAt(Counted / 2);

    public void Begin() => _start = Stopwatch.GetTimestamp();

    public void End()
    {
        if (Stopwatch.GetElapsedTime(_begin).TotalSeconds > WarmSeconds)
            _milliseconds.Add(Stopwatch.GetElapsedTime(_start).TotalMilliseconds);
    }
}
