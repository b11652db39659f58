using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Bench;

/// <summary>What a room full of toys costs: at rest with places that hold some of them, and while many fall.</summary>
internal static class Toys
{
    /// <summary>The first argument, for these rows alone.</summary>
    public const string Argument = "toys";

    private const int Resting = 200, Places = 100, Held = 50, Falling = 40, SettledFrames = 900, Counted = 300;

    public static void Add(Table table)
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        File.WriteAllText(Path.Combine(folder, "Toys.scene.yaml"), Scene());
        DataFiles.AddFolder(folder);
        Host.Reset();
        SceneLoad.Program = "";
        Scenes.Load("Toys")!.Finish();
        for (int i = 0; i < SettledFrames; i++)
        {
            Host.Advance(1 / 60f);
            // Meanwhile the runtime makes its better code.
            System.Threading.Thread.Sleep(1);
        }

        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Counted; i++)
            Host.Advance(1 / 60f);
        long bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / Counted;
        double frame = Median(() => Host.Advance(1 / 60f));
        table.Add($"{Resting} resting toys and {Places} places, ms a frame", string.Create(CultureInfo.InvariantCulture, $"{frame:0.000}, {bytes} bytes"));

        var toys = Scenes.FindAll<Body>().Where(it => !it.Kinematic).Take(Falling).ToArray();
        int steps = 0;
        double step = Median(() =>
        {
            if (steps++ % 50 == 0)
                foreach (var toy in toys)
                    toy.Velocity = new Vector3(Dice.Float(-9, 9), 18, 0);
            Solids.Step();
        });
        table.Add($"{Falling} of them thrown again and again, ms a step", step.ToString("0.000", CultureInfo.InvariantCulture));
        Directory.Delete(folder, recursive: true);
    }

    private static string Scene()
    {
        var file = new StringBuilder("""
            objects:
              Camera: { at: [0, 0, -10], tag: MainCamera, Camera: }
              Touch: { use: Interactions, SceneGravity: { gravity: 45 } }
              Room:
                MotionGroup:
                MotionLimits: { boxes: [Room] }
                MotionLimitsBox: { limits: { size: [40, 30, 0] } }
                objects:
                  Floor: { at: [0, -7], layer: Room, Collider: { size: [60, 2, 4] } }

            """);
        for (int i = 0; i < Resting; i++)
            file.Append(CultureInfo.InvariantCulture, $"      Toy{i}: {{ use: FlatThing, at: [{i % 25 * 1.5 - 18}, {i / 25 * 1.2 - 5.4}], Collider: {{ size: [1.2, 1, 1] }} }}\n");
        for (int i = 0; i < Places; i++)
            file.Append(CultureInfo.InvariantCulture, $"      Place{i}: {{ at: [{i % 25 * 1.5 - 18}, {i / 25 * 1.2 + 8}], layer: Static, Collider: {{ size: [1, 1, 0.4], trigger: true }}, DragSnappingPoint: {(i < Held ? $"{{ snapEntry: Toy{i + Resting - Held} }}" : "")} }}\n");
        return file.ToString();
    }

    private static double Median(Action work)
    {
        double[] times = new double[Counted];
        for (int i = 0; i < Counted; i++)
        {
            long start = Stopwatch.GetTimestamp();
            work();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        return times.Order().ElementAt(Counted / 2);
    }
}
