using System.Globalization;

namespace Quarn.Analytics.Service;

/// <summary>
/// What was played and when, one line an event, in `events.log` in the user's folder. A parent can read it; nobody sends it anywhere.
/// </summary>
public static class EventLog
{
    private const long MostBytes = 1024 * 1024;

    public static string FileName => Path.Combine(Folders.Saves, "events.log");

    internal static void Write(string eventName, Dictionary<string, object?> parameters)
    {
        Directory.CreateDirectory(Folders.Saves);
        if (new FileInfo(FileName) is { Exists: true, Length: > MostBytes })
            File.Move(FileName, FileName + ".old", overwrite: true);
        var values = parameters.Select(parameter => $"  {parameter.Key}: {Text(parameter.Value)}");
        File.AppendAllText(FileName, $"{DateTime.Now:yyyy-MM-dd HH:mm:ss}  {eventName}{string.Concat(values)}\n");
    }

    // One line an event, whatever somebody typed.
    private static string Text(object? value) =>
        Convert.ToString(value, CultureInfo.InvariantCulture)!.ReplaceLineEndings(" ");
}
