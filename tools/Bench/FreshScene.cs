using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Bench;

/// <summary>A scene file of 500 objects, read and built in a fresh process. Without a window no picture is painted.</summary>
internal static class FreshScene
{
    /// <summary>The argument of the measuring process.</summary>
    public const string Argument = "fresh";
    private const int Objects = 500, Runs = 5;

    public static void Add(Table table)
    {
        string folder = FirstPicture.Publish("tools/Bench");
        table.Add($"a scene file of {Objects} objects in a fresh process, ms", $"published {Median(Path.Combine(folder, "Bench"))}, as built here {Median(Environment.ProcessPath!)}");
        Directory.Delete(folder, recursive: true);
    }

    private static string Median(string program)
    {
        double[] times = [.. Enumerable.Range(0, Runs).Select(_ => double.Parse(Child.Run(program, drawsNothing: true, display: null, Argument), CultureInfo.InvariantCulture)).Order()];
        return times[Runs / 2].ToString("0", CultureInfo.InvariantCulture);
    }

    /// <summary>In the measuring process.</summary>
    public static void Measure()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var file = new StringBuilder("objects:\n");
        for (int i = 0; i < Objects; i++)
            file.Append(CultureInfo.InvariantCulture, $"  Thing{i}: {{ at: [{i % 27}, {i / 27}], Picture: {{ sprite: fish, order: {i} }}, Text: {{ value: \"{i}\" }}, Area: {{ radius: 1.5 }} }}\n");
        File.WriteAllText(Path.Combine(folder, "Many.scene.yaml"), file.ToString());

        long start = Stopwatch.GetTimestamp();
        DataFiles.AddFolder(folder);
        Loop.Reset();
        Scope.Reset();
        Scenes.Reset();
        SceneLoad.Program = "";
        Scenes.Load("Many")!.Finish();
        double milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        Directory.Delete(folder, recursive: true);
        if (Scenes.FindAll<Area>().Count != Objects)
            throw new InvalidDataException();
        Console.WriteLine(milliseconds.ToString(CultureInfo.InvariantCulture));
    }
}
