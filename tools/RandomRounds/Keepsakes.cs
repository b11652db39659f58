using System.Globalization;
using System.Text.Json.Nodes;
using Metagame;
using Quarn.Storage;
using Quarn.Storage.UserModel;
using QuarnUser;
using Zuraverov.Config.UserObjects;

namespace RandomRounds;

/// <summary>All that the program keeps for the child, a line for each value. So two moments can be compared.</summary>
internal static class Keepsakes
{
    /// <summary>What the next start will find.</summary>
    public static HashSet<string> Saved() => In(Folders.Saves, "*");

    /// <summary>What an orderly end would save now.</summary>
    public static HashSet<string> Remembered()
    {
        string saves = Folders.Saves, copy = Directory.CreateTempSubdirectory("random-rounds").FullName;
        Folders.Reset(copy);
        // The counters are read anew before each use, and where in the house the child was is remembered only when it leaves.
        foreach (var record in Scenes.FindAll<LocalRecord>().Where(record => record is not (StatisticsUserObject or ZuraVerovCameraUserObject)))
            record.Save();
        foreach (var record in Assets.Loaded<QuarnUserModelBase>().Where(IsLoaded))
            record.Save();
        Folders.Reset(saves);
        // Others hold nothing of the child's yet.
        foreach (string file in Directory.EnumerateFiles(copy, "*", SearchOption.AllDirectories).Where(file => !File.Exists(Path.Combine(saves, Path.GetRelativePath(copy, file)))))
            File.Delete(file);
        var lines = In(copy, "*");
        Directory.Delete(copy, recursive: true);
        lines.UnionWith(In(saves, "*.png"));
        return lines;
    }

    /// <summary>Before its game is opened first a record knows nothing.</summary>
    private static bool IsLoaded(QuarnUserModelBase record) => DataOf(record) != DataOf(Activator.CreateInstance(record.GetType())!);

    private static string DataOf(dynamic record) => Json.Write((object)record.userData);

    private static HashSet<string> In(string folder, string files) => [.. Directory.EnumerateFiles(folder, files, SearchOption.AllDirectories).SelectMany(Read)];

    /// <summary>What was there before and is no more, with what has come in its place.</summary>
    public static IEnumerable<string> Lost(IEnumerable<string> before, HashSet<string> now)
    {
        var values = now.ToLookup(Name, Value);
        return before.Except(now).Where(line => !values[Name(line)].Any(value => IsNear(value, Value(line))))
            .Select(line => $"{line}, now {string.Join(' ', values[Name(line)])}");
    }

    private static string Name(string line) => line[..line.IndexOf(": ", StringComparison.Ordinal)];

    private static string Value(string line) => line[(line.IndexOf(": ", StringComparison.Ordinal) + 2)..];

    // What floats is never quite still, and a flower grows on.
    private static bool IsNear(string one, string other) =>
        one.Contains('.') && float.TryParse(one, CultureInfo.InvariantCulture, out float a) && float.TryParse(other, CultureInfo.InvariantCulture, out float b) && MathF.Abs(a - b) < 1.2f;

    private static IEnumerable<string> Read(string file)
    {
        string name = Path.GetFileName(file);
        // Paintings.
        if (Path.GetExtension(file) == ".png")
            return new Texture(1, 1).Decode(File.ReadAllBytes(file)) ? [$"Painting: {name}"] : [];
        if (Path.HasExtension(file) || name == "running")
            return [];
        string text = CryptHelper.Decrypt(File.ReadAllText(file));
        return text.StartsWith('{') ? Lines(name, JsonNode.Parse(text)) : [];
    }

    private static IEnumerable<string> Lines(string path, JsonNode? node) => node switch
    {
        JsonObject it => it.SelectMany(field => Lines($"{path}/{field.Key}", field.Value)),
        // Their order means nothing, but none may come twice.
        JsonArray all => all.Where(item => IdOf(item) == null).GroupBy(item => item?.ToJsonString()).Select(same => $"{path}: {same.Count()} {same.Key}")
            .Concat(all.Where(item => IdOf(item) != null).SelectMany(item => Lines($"{path}/{IdOf(item)}", item))),
        _ => [$"{path}: {node?.ToJsonString()}"],
    };

    private static JsonNode? IdOf(JsonNode? item) => item is JsonObject it ? it["id"] ?? it["_id"] : null;
}
