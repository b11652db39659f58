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
        Pass(host, PlayedSeconds);
        Console.WriteLine(Count(host, scene));
    }

    public static void Pass(Host host, float seconds)
    {
        for (float passed = 0; passed < seconds; passed += 1 / 60f)
            host.Frame();
    }

    /// <summary>The frames are a sixtieth of a second for the game, however quickly they come: in shorter ones nothing would move, and nothing be drawn.</summary>
    /// <param name="play">What happens before each frame.</param>
    public static string Count(Host host, string scene, Action? play = null)
    {
        for (int i = 0; i < Warm; i++)
        {
            play?.Invoke();
            Time(host);
        }
        var work = Environment.CpuUsage.TotalTime;
        double[] times = new double[Counted];
        long[] bytes = new long[Counted];
        int calls = 0;
        for (int i = 0; i < Counted; i++)
        {
            play?.Invoke();
            long before = GC.GetAllocatedBytesForCurrentThread();
            times[i] = Time(host);
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
            calls += Gpu.Calls;
        }
        double all = (Environment.CpuUsage.TotalTime - work).TotalMilliseconds / Counted;
        Array.Sort(times);
        Array.Sort(bytes);
        return string.Create(CultureInfo.InvariantCulture,
            $"a frame of the {scene}, ms: {times[Counted / 2]:0.0}, slowest of twenty {times[Counted * 19 / 20]:0.0}, on all cores together {all:0.0}, {calls / (float)Counted:0} drawing calls, {bytes[Counted / 2]} bytes, on average {bytes.Average():0}");
    }

    private static double Time(Host host)
    {
        long start = Stopwatch.GetTimestamp();
        host.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
