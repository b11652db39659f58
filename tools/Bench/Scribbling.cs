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
        for (var start = Stopwatch.StartNew(); start.Elapsed.TotalSeconds < PlayedSeconds;)
            host.Tick();
        int step = 0;
        var middle = new Vector2(Screen.Width * 0.48f, Screen.Height * 0.6f);
        Fingers.Down(0, middle);
        Console.WriteLine(SceneFrames.Count(host, "Coloring while a finger paints", Scribble));

        void Scribble()
        {
            step++;
            Fingers.Move(0, middle + new Vector2(MathF.Sin(step * 0.07f) * 200, MathF.Sin(step * 0.4f) * 120));
        }
    }
}
