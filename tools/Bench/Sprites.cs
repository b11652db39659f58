using System.Globalization;

namespace Bench;

/// <summary>
/// The own work a frame of drawing moving sprites, beside two public libraries on the same picture. Each is measured in a process of its own,
/// with the drawing context told to draw nothing: what is left is the library's own work. The two need a display, else they are left out: Debian's `xvfb` will do.
/// </summary>
internal static class Sprites
{
    /// <summary>Begins the arguments of a measuring process.</summary>
    public const string Argument = "sprites";
    private const int Runs = 5;

    private static readonly string[] s_ours = ["ours", "our scene objects"];

    private static readonly Dictionary<string, Action<MovingSprites, FrameTimes>> s_painters = new()
    {
        [s_ours[0]] = OurPainter.RunBare,
        [s_ours[1]] = OurPainter.RunObjects,
        ["MonoGame"] = MonoGamePainter.Run,
        ["Raylib"] = RaylibPainter.Run,
    };

    public static void Add(Table table)
    {
        bool isSeen = Environment.GetEnvironmentVariable("DISPLAY") != null;
        using var display = isSeen ? null : UnseenDisplay.Open();
        string[] painters = isSeen || display != null ? [.. s_painters.Keys] : s_ours;
        foreach (int count in new[] { 1000, 5000, 20000 })
        {
            var times = painters.ToDictionary(painter => painter, _ => new List<double>());
            // In turn, so that a busy moment of the machine meets all.
            for (int run = 0; run < Runs; run++)
                foreach (string painter in painters)
                    times[painter].Add(double.Parse(Child.Run(drawsNothing: true, display?.Name, Argument, painter, $"{count}"), CultureInfo.InvariantCulture));
            table.Add($"{count} moving sprites, ms of own work a frame",
                string.Join(", ", times.Select(pair => string.Create(CultureInfo.InvariantCulture, $"{pair.Key} {pair.Value.Order().ElementAt(Runs / 2):0.000}"))));
        }
    }

    /// <summary>In the measuring process.</summary>
    public static void Measure(string painter, int count)
    {
        var times = new FrameTimes();
        s_painters[painter](new MovingSprites(count), times);
        Console.WriteLine(times.Median.ToString(CultureInfo.InvariantCulture));
    }
}
