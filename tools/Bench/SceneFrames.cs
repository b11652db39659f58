using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>How long the frames of a scene take, really drawn by software at 1280 x 720.</summary>
internal static class SceneFrames
{
    /// <summary>The first argument; scenes follow.</summary>
    public const string Argument = "scene";
    private const int Warm = 60, Counted = 300;
    // Until everything has arrived.
    private const float PlayedSeconds = 5;

    public static void Measure(string scene)
    {
        using var host = Host.Start(scene, window: false, Directory.CreateTempSubdirectory().FullName);
        for (var start = Stopwatch.StartNew(); start.Elapsed.TotalSeconds < PlayedSeconds;)
            host.Tick();
        Console.WriteLine(Count(host, scene));
    }

    /// <param name="play">What happens before each frame.</param>
    public static string Count(Host host, string scene, Action? play = null)
    {
        for (int i = 0; i < Warm; i++)
            host.Tick();
        long before = GC.GetAllocatedBytesForCurrentThread();
        var work = Environment.CpuUsage.TotalTime;
        double[] times = [.. Enumerable.Range(0, Counted).Select(_ => Time(host, play)).Order()];
        double all = (Environment.CpuUsage.TotalTime - work).TotalMilliseconds / Counted;
        long bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / Counted;
        return string.Create(CultureInfo.InvariantCulture,
            $"a frame of the {scene}, ms: {times[Counted / 2]:0.0}, slowest of twenty {times[Counted * 19 / 20]:0.0}, on all cores together {all:0.0}, {Gpu.Calls} drawing calls, {bytes} bytes");
    }

    private static double Time(Host host, Action? play)
    {
        play?.Invoke();
        long start = Stopwatch.GetTimestamp();
        host.Tick();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
