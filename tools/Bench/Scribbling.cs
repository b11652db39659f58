using System.Diagnostics;

namespace Bench;

/// <summary>Frames of the colouring game while a finger scribbles over the paper.</summary>
internal static class Scribbling
{
    public const string Argument = "painting";
    private const float PlayedSeconds = 4;

    public static void Measure()
    {
        using var host = Host.Start("Coloring", window: false, Directory.CreateTempSubdirectory().FullName);
        SceneFrames.Pass(host, PlayedSeconds);
        int step = 0;
        var middle = new Vector2(Screen.Width * 0.48f, Screen.Height * 0.6f);
        Fingers.Down(0, middle);
        Console.WriteLine(SceneFrames.Count(host, "Coloring while a finger paints", Scribble));

        // After a stroke the painting is saved; the first time takes memory for it.
        Fingers.Up(0);
        for (int i = 0; i < 60; i++)
            host.Tick();
        Fingers.Down(0, middle);
        host.Tick();
        Fingers.Up(0);
        double longest = 0;
        for (int i = 0; i < 30; i++)
        {
            long frame = Stopwatch.GetTimestamp();
            host.Tick();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(frame).TotalMilliseconds);
        }
        Console.WriteLine($"the longest frame after a stroke, ms: {longest:0}");

        void Scribble()
        {
            step++;
            Fingers.Move(0, middle + new Vector2(MathF.Sin(step * 0.07f) * 200, MathF.Sin(step * 0.4f) * 120));
        }
    }
}
