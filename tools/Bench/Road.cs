/*
 * Add runs the way in a child process and makes table rows of its last line; Measure is what the
 * child does. It waits for the village, taps a house and waits until the game can be touched,
 * collecting figures on the way. The two sides agree on a format: figures are joined by
 * semicolons, and each has a name and a value parted by a colon and a space.
 */
using System.Diagnostics;
using System.Globalization;
using MetaGame;

namespace Bench;

/// <summary>A child's way from the start of the program into a game, in real time and really drawn by software at 1280 x 720.</summary>
internal static class Road
{
    /// <summary>The argument of the measuring process.</summary>
    public const string Argument = "road";

    /// <summary>
    /// Filled and printed only in the measuring process.
    /// </summary>
    private static readonly List<string> s_figures = [];

    public static void Add(Table table)
    {
        // "longest standstill until then, s: 0.42" gives the name before the colon and 0.42 as the
        // value. A semicolon within a figure would tear it apart.
        foreach (string figure in Child.Run(drawsNothing: false, display: null, Argument).Split(';'))
            table.Add(figure.Split(": ")[0], figure.Split(": ")[1]);
    }

    /// <summary>In the measuring process.</summary>
    public static void Measure()
    {
        using var host = Host.Start("SplashSound", window: false, Directory.CreateTempSubdirectory().FullName);
        double longest = 0;
        Until(() => Scenes.Active == "SplashSound");
        // The first start ever shows the village by itself.
        host.Tick();
        Assets.Get<AppUserSave>("AppUserSave")!.userData.IsFirstLaunch = false;
        // Starts afresh, so that the frames of the start do not count as standstill in the
        // village's figure.
        longest = 0;
        Until(() => Scenes.Active == "GamesStart" && Sight.Free("Comparing") != null);
        Say("the village takes taps, s from the start", SinceStart());
        Say("longest standstill until then, s", longest);
        s_figures.Add(SceneFrames.Count(host, "village"));

        // Started before the finger goes down, so the frame of the tap is counted too.
        var tap = Stopwatch.StartNew();
        Fingers.Down(0, Sight.Free("Comparing")!.Value);
        host.Tick();
        Fingers.Up(0);
        Until(() => Scenes.Active == "ComparingNumbers" && Pointers.Enabled);
        Say("from the tap on a house until the cover has gone, s", tap.Elapsed.TotalSeconds);
        s_figures.Add(SceneFrames.Count(host, "comparing game"));
        Console.WriteLine(string.Join(';', s_figures));

        void Until(Func<bool> done)
        {
            while (!done())
                longest = Math.Max(longest, Frame());
        }

        double Frame()
        {
            long start = Stopwatch.GetTimestamp();
            host.Tick();
            return Stopwatch.GetElapsedTime(start).TotalSeconds;
        }
    }

    /// <summary>
    /// Counted from when the system started the process, so the runtime's own start is included.
    /// </summary>
    private static double SinceStart() => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;

    private static void Say(string what, double seconds) => s_figures.Add(string.Create(CultureInfo.InvariantCulture, $"{what}: {seconds:0.00}"));
}
