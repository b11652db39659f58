using System.Diagnostics;

namespace Bench;

/// <summary>How long frames take, once everything is warm.</summary>
internal sealed class FrameTimes
{
    private const int Warm = 200, Counted = 400;

    private readonly List<double> _milliseconds = [];
    private long _start;

    public bool WantsMore => _milliseconds.Count < Warm + Counted;

    public double Median => _milliseconds.Skip(Warm).Order().ElementAt(Counted / 2);

    public void Begin() => _start = Stopwatch.GetTimestamp();

    public void End() => _milliseconds.Add(Stopwatch.GetElapsedTime(_start).TotalMilliseconds);
}
