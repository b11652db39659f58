using System.Diagnostics;

namespace Bench;

/// <summary>Measures in a process of its own, which prints its figures in the last line.</summary>
internal static class Child
{
    /// <param name="drawsNothing">The drawing context skips its work: what is left is the program's own.</param>
    /// <param name="display">For libraries that need one.</param>
    /// <param name="arguments">What Program is called with.</param>
    public static string Run(bool drawsNothing, string? display, params string[] arguments) => Run(Environment.ProcessPath!, drawsNothing, display, arguments);

    /// <param name="program">Another build of this one.</param>
    public static string Run(string program, bool drawsNothing, string? display, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true };
        if (drawsNothing)
            start.Environment["GALLIUM_NOOP"] = "1";
        if (display != null)
            start.Environment["DISPLAY"] = display;
        using var process = Process.Start(start)!;
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return output.Split('\n', StringSplitOptions.RemoveEmptyEntries)[^1];
    }
}
