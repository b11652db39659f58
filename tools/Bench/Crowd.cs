/*
 * Add starts a child process for each number of objects and puts the line it prints into the
 * table. In the child, Measure builds a scene of groups with ten objects each and times five kinds
 * of change on it, one after the other. All five work on the same objects, so each begins with
 * what the ones before have left.
 */
using System.Globalization;

namespace Bench;

/// <summary>The own work a frame for many objects to touch, in groups of ten, on a large field of which a part is seen.</summary>
internal static class Crowd
{
    /// <summary>The first argument; the number of objects follows.</summary>
    public const string Argument = "crowd";

    public static void Add(Table table)
    {
        foreach (string count in new[] { "1000", "5000" })
            table.Add($"{count} objects with picture and area, ms of own work a frame", Child.Run(drawsNothing: true, display: null, Argument, count));
    }

    /// <summary>In the measuring process.</summary>
    public static void Measure(int count)
    {
        Window.Open(visible: false);
        Host.Reset();
        var camera = new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        camera.Background = Color.White;
        var texture = new Texture(32, 32);
        texture.Pixels.Fill(byte.MaxValue);
        var sprite = new Sprite(texture, new Rect(0, 0, 32, 32), new Vector2(0.5f));
        var all = new List<SceneObject>();
        SceneObject? group = null;
        for (int i = 0; i < count; i++)
        {
            // Zero opens a group too, so no object is made before there is one.
            if (i % 10 == 0)
            {
                // Forty groups make a row. Object 410 opens group 41, which lands at x = 41 % 40 -
                // 20 = -19 and y = 410 / 400 - 5 = -4.
                group = new SceneObject($"Group {i}") { LocalPosition = new Vector3(i / 10 % 40 - 20, i / 400 - 5, 0) };
                group.Add<SortGroup>();
            }
            var it = new SceneObject($"{i}", group) { LocalPosition = new Vector3(i % 10 * 0.1f, 0, 0) };
            it.Add<Picture>().Sprite = sprite;
            it.Add<Area>();
            all.Add(it);
        }
        Console.WriteLine(string.Join(", ", new (string Name, Action<int> Change)[]
        {
            ("at rest", _ => { }),
            ("one moves", frame => all[0].LocalPosition = new Vector3(frame % 2, 0, 0)),
            ("one comes and goes", frame => all[0].Active = frame % 2 == 0),
            ("one rises and sinks", frame => all[0].Get<Picture>()!.Order = frame % 2),
            ("all move", frame => all.ForEach(it => it.LocalPosition += new Vector3(frame % 2 - 0.5f, 0, 0))),
        }.Select(state => string.Create(CultureInfo.InvariantCulture, $"{state.Name} {Time(state.Change):0.000}"))));
    }

    private static double Time(Action<int> change)
    {
        // Made anew for each change, so each has its own warm-up before 600 frames are counted.
        var times = new FrameTimes();
        for (int frame = 0; times.WantsMore; frame++)
        {
            // The change itself stays outside the clock, as does the swap below. What is timed is
            // the work that follows from it.
            change(frame);
            times.Begin();
            Host.Advance(1 / 60f);
            Drawing.Frame();
            times.End();
            Window.Swap(Loop.FrameRate);
        }
        return times.Median;
    }
}
