using System.Diagnostics;
using System.Globalization;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace Bench;

/// <summary>What waiting costs: one await beside the runtime's own, and a frame in which many wait and nothing happens.</summary>
internal static class Flows
{
    private const int Runs = 15, Awaits = 100_000, Frames = 2000;

    public static void Add(Table table)
    {
        Loop.Reset();
        table.Add("an awaited result, ns", string.Create(CultureInfo.InvariantCulture, $"Promise {Median(AwaitPromise) / Awaits:0}, Task {Median(AwaitTask) / Awaits:0}"));

        for (int i = 0; i < 1000; i++)
            Timeline.Delay(float.PositiveInfinity).Forget();
        for (int i = 0; i < 200; i++)
            Planner.Chain().AddNever();
        PassFrames();
        long before = GC.GetAllocatedBytesForCurrentThread();
        PassFrames();
        long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        table.Add("1000 waiting flows and 200 chains, ms a frame",
            string.Create(CultureInfo.InvariantCulture, $"{Median(PassFrames) / Frames / 1e6:0.000}, {bytes / Frames} bytes"));
    }

    private static void AwaitPromise()
    {
        for (int i = 0; i < Awaits; i++)
        {
            var source = new PromiseCompletionSource<int>();
            var flow = Flow();
            source.SetResult(1);
            flow.GetResult();

            async Promise<int> Flow() => await source.promise + 1;
        }
    }

    private static void AwaitTask()
    {
        for (int i = 0; i < Awaits; i++)
        {
            var source = new TaskCompletionSource<int>();
            var flow = Flow();
            source.SetResult(1);
            flow.GetAwaiter().GetResult();

            async Task<int> Flow() => await source.Task + 1;
        }
    }

    private static void PassFrames()
    {
        for (int i = 0; i < Frames; i++)
        {
            Clock.Advance(1 / 60f);
            Callbacks.Frames();
            Loop.Pump();
            Callbacks.Lates();
        }
    }

    private static double Median(Action work)
    {
        var times = new double[Runs];
        for (int i = 0; i < Runs; i++)
        {
            long start = Stopwatch.GetTimestamp();
            work();
            times[i] = Stopwatch.GetElapsedTime(start).TotalNanoseconds;
        }
        return times.Order().ElementAt(Runs / 2);
    }
}
