/*
 * Plays the way into the doll house and back three times and prints the figures straight to the
 * console. Until drives everything: it ticks the host until a condition holds and returns the
 * longest tick. Each entry waits in the village, taps the house, waits until it takes touches,
 * counts frames and leaves by the back button. The last entry also visits each room before it
 * leaves.
 */
using System.Diagnostics;
using System.Globalization;
using MetaGame;
using Utils.Motions;
using Zuraverov.Rooms;

namespace Bench;

/// <summary>From the village into the doll house and back, some times, in real time and really drawn by software at 1280 x 720.</summary>
internal static class HouseDoor
{
    /// <summary>The first argument.</summary>
    public const string Argument = "house";
    private const int Entries = 3;
    // A child looks round in the village first.
    private const float VillageSeconds = 4;

    public static void Measure()
    {
        using var host = Host.Start("SplashSound", window: false, Directory.CreateTempSubdirectory().FullName);
        host.Tick();
        Assets.Get<AppUserSave>("AppUserSave")!.userData.IsFirstLaunch = false;
        for (int entry = 1; entry <= Entries; entry++)
        {
            // The scene being active is not enough: Tap needs a place where the house can be
            // touched.
            Until(host, () => Scenes.Active == "GamesStart" && Sight.Free("DollHouse") != null);
            var village = Stopwatch.StartNew();
            double standstill = Until(host, () => village.Elapsed.TotalSeconds > VillageSeconds);
            Say($"  {VillageSeconds} s in the village: longest standstill {standstill:0.00} s, {Megabytes()}");

            // Read just before the tap, so that the differences below cover the way in and not the
            // wait in the village.
            var (all, main) = (Environment.CpuUsage.TotalTime, MainThreadTime());
            var watch = Stopwatch.StartNew();
            Tap(host, "DollHouse");
            Until(host, () => Scenes.Active == "ZuraVerov");
            double entered = watch.Elapsed.TotalSeconds;
            standstill = Until(host, () => Pointers.Enabled);
            // The work adds up the processor time of all threads, so it can exceed the seconds
            // that passed. The time of entering is part of the whole: 3.2 s with 2.5 s entered
            // leaves 0.7 s within the house.
            Say($"Entry {entry}: {watch.Elapsed.TotalSeconds:0.00} s from the tap until the house can be touched, entered after {entered:0.00} s; work {(Environment.CpuUsage.TotalTime - all).TotalSeconds:0.00} s, of it on the main thread {(MainThreadTime() - main).TotalSeconds:0.00} s; {Megabytes()}");
            var house = Stopwatch.StartNew();
            Until(host, () => house.Elapsed.TotalSeconds > 3);
            Say($"  {SceneFrames.Count(host, "house")}; {Megabytes()}");
            if (entry == Entries)
                MeasureRooms(host);
            Until(host, () => Sight.Free("Back/Button") != null);
            Tap(host, "Back/Button");
        }
    }

    private static void MeasureRooms(Host host)
    {
        var (sideways, storeys) = (Scenes.Find<MotionListenerMoverX>()!, Scenes.Find<MotionListenerScrollerY>()!);
        foreach (var room in Scenes.Find<HouseRooms>()!.rooms)
        {
            // Aims at the middle between the room's left and right edge.
            sideways.MoveTo((room.left + room.right) / 2, 0.2f);
            // Turns a height into a page number: a floor half a room's height below zero gives
            // -0.5 + 1.5 = page 1.
            storeys.MoveToPage((int)MathF.Round(room.Floor / Room.Height + 1.5f), 0.2f);
            // Time for the camera to arrive before frames are counted.
            SceneFrames.Pass(host, 3);
            Say($"  {SceneFrames.Count(host, room.Object.Name)}, camera at {Camera.Main!.Object.Position.X:0.0} {Camera.Main.Object.Position.Y:0.0}");
        }
    }

    private static void Tap(Host host, string name)
    {
        // Throws if nothing free has that name, so callers wait for it first. The tick between
        // down and up gives the game a frame in which the finger rests.
        Fingers.Down(0, Sight.Free(name)!.Value);
        host.Tick();
        Fingers.Up(0);
        host.Tick();
    }

    /// <summary>The longest frame meanwhile, in seconds.</summary>
    private static double Until(Host host, Func<bool> done)
    {
        double longest = 0;
        // Asked before the first tick, so a condition that already holds gives 0. There is no time
        // limit.
        while (!done())
        {
            long start = Stopwatch.GetTimestamp();
            host.Tick();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        return longest;
    }

    private static TimeSpan MainThreadTime()
    {
        using var process = Process.GetCurrentProcess();
        // On Linux the main thread has the number of its process. Where no thread has it, First
        // throws.
        return process.Threads.Cast<ProcessThread>().First(thread => thread.Id == process.Id).TotalProcessorTime;
    }

    private static string Megabytes()
    {
        using var process = Process.GetCurrentProcess();
        // Shifting by 20 turns bytes into units of 1,048,576: 209,715,200 becomes 200.
        return $"{process.WorkingSet64 >> 20} MB, at most {process.PeakWorkingSet64 >> 20}, of it pictures {Pictures.Bytes >> 20}";
    }

    /// <summary>
    /// Taking a FormattableString leaves the numbers unformatted until here, so they get a decimal
    /// point on any machine.
    /// </summary>
    private static void Say(FormattableString what) => Console.WriteLine(what.ToString(CultureInfo.InvariantCulture));
}
