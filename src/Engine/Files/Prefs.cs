using System.Text.Json;

namespace Engine;

/// <summary>Small texts that are kept by key. Changes reach the disk at the end of the frame.</summary>
public static class Prefs
{
    private static Dictionary<string, string>? s_values;
    private static bool s_changed;
    private static bool s_isHeld;

    private static string File => Path.Combine(Folders.Saves, "preferences.json");

    /// <summary>What was kept can't be read now, and nothing is written over it.</summary>
    internal static bool IsHeld => Values != null && s_isHeld;

    private static Dictionary<string, string> Values => s_values ??= Load();

    public static bool Has(string key) => Values.ContainsKey(key);

    /// <summary>Empty when there is none.</summary>
    public static string Get(string key) => Values.GetValueOrDefault(key, "");

    public static void Set(string key, string value)
    {
        if (Values.TryGetValue(key, out string? old) && old == value)
            return;
        Values[key] = value;
        Change();
    }

    public static void Delete(string key)
    {
        if (Values.Remove(key))
            Change();
    }

    /// <summary>Writes what changed at once.</summary>
    /// <returns>False when the disk is full or read-only: the log tells, and the values are good for this run.</returns>
    public static bool Flush()
    {
        if (!s_changed)
            return true;
        s_changed = false;
        if (s_isHeld)
            return false;
        try
        {
            Folders.Write(File, JsonSerializer.Serialize(Values, Json.Readable));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences can't be written: {error.Message}");
            return false;
        }
    }

    internal static void Reset()
    {
        s_values = null;
        s_changed = s_isHeld = false;
    }

    private static void Change()
    {
        if (!s_changed)
            Loop.Post(static () => Flush());
        s_changed = true;
    }

    private static Dictionary<string, string> Load()
    {
        if (!System.IO.File.Exists(File))
            return [];
        try
        {
            // Without the serializer, which needs a tenth of the time until the logo to get going.
            using var document = JsonDocument.Parse(Folders.Read(File));
            var values = new Dictionary<string, string>();
            foreach (var value in document.RootElement.EnumerateObject())
                values[value.Name] = value.Value.GetString() ?? "";
            return values;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            Log.Error(error);
            Folders.SetAside(File);
            return [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences can't be read and stay as they are: {error.Message}");
            s_isHeld = true;
            return [];
        }
    }
}
