/*
 * Compares awaiting a Promise with awaiting a Task, then fills the loop with flows and chains that
 * stay waiting and measures frames in which only they are there. The order matters: the awaits are
 * timed before the waiting ones are added, as those stay until the end. Medians does the timing
 * for both parts and returns nanoseconds for a whole run, which Add divides by the awaits or
 * frames in it.
 */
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
        double[] awaits = Medians(AwaitPromise, AwaitTask);
        table.Add("an awaited result, ns", string.Create(CultureInfo.InvariantCulture, $"Promise {awaits[0] / Awaits:0}, Task {awaits[1] / Awaits:0}"));

        for (int i = 0; i < 1000; i++)
            Timeline.Delay(float.PositiveInfinity).Forget();
        for (int i = 0; i < 200; i++)
            Planner.Chain().AddNever();
        // An uncounted pass first, so that what is allocated only once does not show in the bytes.
        PassFrames();
        long before = GC.GetAllocatedBytesForCurrentThread();
        PassFrames();
        long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        // A median run of 20,000,000 ns over 2000 frames gives 0.010 ms a frame. The bytes are
        // divided as whole numbers, so fewer than 2000 in a pass show as 0.
        table.Add("1000 waiting flows and 200 chains, ms a frame",
            string.Create(CultureInfo.InvariantCulture, $"{Medians(PassFrames)[0] / Frames / 1e6:0.000}, {bytes / Frames} bytes"));
    }

    private static void AwaitPromise()
    {
        for (int i = 0; i < Awaits; i++)
        {
            var source = new PromiseCompletionSource<int>();
            // The flow starts before the result is there, so its await really has to wait. With
            // the result set first it would find a finished promise.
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
            // The same steps as in AwaitPromise, so that the two figures differ only by the kind
            // of promise.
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

    /// <summary>Nanoseconds. In turn, so that a busy moment of the machine meets all.</summary>
    private static double[] Medians(params Action[] works)
    {
        var times = works.Select(_ => new double[Runs]).ToArray();
        for (int run = 0; run < Runs; run++)
            for (int i = 0; i < works.Length; i++)
            {
                long start = Stopwatch.GetTimestamp();
                works[i]();
                times[i][run] = Stopwatch.GetElapsedTime(start).TotalNanoseconds;
            }
        // One median for each work, in the order given. Of 15 sorted times index 7 is the middle.
        return [.. times.Select(runs => runs.Order().ElementAt(Runs / 2))];
    }
}
