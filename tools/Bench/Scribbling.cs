using System.Diagnostics;
using System.Globalization;
using CreativeGames.Games.Coloring;
using CreativeGames.Games.Coloring.Configs;

namespace Bench;

/// <summary>The colouring game: frames while a finger scribbles over the paper and after it, undo, leaving, and a museum full of paintings.</summary>
internal static class Scribbling
{
    public const string Argument = "painting";
    private const float PlayedSeconds = 4;
    private const int Strokes = 15, FramesAfter = 20;

    public static void Measure()
    {
        string saves = Directory.CreateTempSubdirectory().FullName;
        using (var host = Host.Start("Coloring", window: false, saves))
        {
            SceneFrames.Pass(host, PlayedSeconds);
            int step = 0;
            var middle = new Vector2(Screen.Width * 0.48f, Screen.Height * 0.6f);
            Fingers.Down(0, middle);
            Console.WriteLine(SceneFrames.Count(host, "Coloring while a finger paints", Scribble));
            Fingers.Up(0);
            SceneFrames.Pass(host, 1);

            var paint = Scenes.Find<PaintController>()!;
            Tell("the longest frame after a stroke, while it is saved", () =>
            {
                Fingers.Down(0, middle);
                host.Frame();
                Fingers.Up(0);
                return Enumerable.Range(0, FramesAfter).Max(_ => Time(() => host.Frame()));
            });
            Tell("the longest of as many frames without one", () => Enumerable.Range(0, FramesAfter).Max(_ => Time(() => host.Frame())));
            Tell("a stroke taken back and seen", () =>
            {
                Fingers.Down(0, middle);
                host.Frame();
                Fingers.Up(0);
                SceneFrames.Pass(host, 0.5f);
                return Time(() =>
                {
                    paint.Undo();
                    host.Frame();
                });
            });
            Tell("what leaving waits for after a stroke", () =>
            {
                Fingers.Down(0, middle);
                host.Frame();
                Fingers.Up(0);
                return Time(paint.Save);
            });

            void Scribble()
            {
                step++;
                Fingers.Move(0, middle + new Vector2(MathF.Sin(step * 0.07f) * 200, MathF.Sin(step * 0.4f) * 120));
            }
        }
        MeasureMuseum(saves);
    }

    private static void MeasureMuseum(string saves)
    {
        int paintings;
        using (Host.Start("Coloring", window: false, saves))
        {
            var painting = SavedPainting.Read("sea-1")!;
            var lines = new Texture(painting.Width, painting.Height, PixelKind.Alpha);
            var levels = Assets.Get<ColoringThemeConfig>("ColoringThemes")!.Themes.SelectMany(theme => theme.LevelConfigs).ToList();
            foreach (var level in levels)
                SavedPainting.Write(level.OutlineResourceName, () => painting, lines);
            paintings = levels.Count;
        }
        var watch = Stopwatch.StartNew();
        using var host = Host.Start("ColoringGallery", window: false, saves);
        while (Scenes.Active != "ColoringGallery" || Scenes.FindAll<ColoringMenuPictureButton>().Exists(picture => picture.Id == 0))
            host.Frame();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"the museum with {paintings} paintings opens in {watch.Elapsed.TotalSeconds:0.0} s"));
    }

    private static void Tell(string what, Func<double> measure)
    {
        double[] times = [.. Enumerable.Range(0, Strokes).Select(_ => measure()).Order()];
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{what}, ms: {times[Strokes / 2]:0}, at best {times[0]:0}"));
    }

    private static double Time(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
