using System.Globalization;

namespace Quarn.Analytics.Service;

/// <summary>
/// What was played and when, one line an event, in `events.log` in the user's folder. A parent can read it; nobody sends it anywhere.
/// </summary>
public static class EventLog
{
    public static string FileName => Path.Combine(Folders.Saves, "events.log");

    internal static void Write(string eventName, Dictionary<string, object?> parameters)
    {
        var values = parameters.Select(parameter => $"  {parameter.Key}: {Text(parameter.Value)}");
        Folders.AddLine(FileName, $"{DateTime.Now:yyyy-MM-dd HH:mm:ss}  {eventName}{string.Concat(values)}");
    }

    // One line an event, whatever somebody typed.
    private static string Text(object? value) =>
        Convert.ToString(value, CultureInfo.InvariantCulture)!.ReplaceLineEndings(" ");
}
